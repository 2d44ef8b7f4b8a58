import { useState } from "react";
import { useMutation } from "../../core/mutations";
import { refresh } from "../../core/queries";
import { changeProfile } from "./requests";

export const refreshProfile = () => refresh("status", "notifications");

/** Changes the user's name and photo. A photo that was only picked waits here until one has been saved. */
export function useProfileChanges() {
  const [picked, setPicked] = useState("");
  const [send] = useMutation({
    ...changeProfile(),
    onSuccess: (_, { addOnUrl }) => {
      if (addOnUrl) setPicked("");
      refreshProfile();
    },
  });
  return {
    picked,
    setPicked,
    saveName: (name: string) => send({ body: { name } }),
    savePhoto: (photo: string) => send({ addOnUrl: "/photo", body: { photo } }),
  };
}

export type ProfileChanges = ReturnType<typeof useProfileChanges>;
