import { NavigationRouteContext } from "@react-navigation/native";
import { useContext, useEffect, useState } from "react";
import { sharedValue } from "./sharedValue";

/** The fields whose files are on their way, each with the key of its screen's route. */
const uploads = sharedValue<{ screen?: string }[]>([]);

const useScreen = () => useContext(NavigationRouteContext)?.key;

/**
 * For a field with a photo or a document: whether it is busy with taking or uploading a file, and a function that says
 * so. Meanwhile the `MainButton` of its screen waits, since the form would be sent without the file.
 */
export function useUpload() {
  const [busy, setBusy] = useState(false);
  const screen = useScreen();
  useEffect(() => {
    if (!busy) return;
    const upload = { screen };
    uploads.set([...uploads.get(), upload]);
    // Also when the field closes: nobody needs its file any more.
    return () => uploads.set(uploads.get().filter((other) => other !== upload));
  }, [busy, screen]);
  return [busy, setBusy] as const;
}

/** Whether a field of this screen is taking or uploading a file. */
export function useUploading(): boolean {
  const screen = useScreen();
  return uploads.use().some((upload) => upload.screen === screen);
}
