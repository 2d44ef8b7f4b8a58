import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { refresh } from "../../../core/queries";
import { onNavigateToProfessionProfile } from "../../roles";

/** Once the administrators have given the user the role, opens its profile in place of the application. */
export function useHandOver(role: string, given: boolean): void {
  useFocusEffect(
    useCallback(() => {
      if (!given) return;
      refresh("status");
      onNavigateToProfessionProfile(role, "replace");
    }, [role, given]),
  );
}
