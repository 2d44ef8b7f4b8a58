import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { refresh } from "../../../core/queries";
import { onNavigateToProfessionProfile } from "../../roles";

/** Once the role has been given, its profile takes the application's place. */
export function useHandOver(role: string, given: boolean): void {
  useFocusEffect(
    useCallback(() => {
      if (!given) return;
      refresh("status");
      onNavigateToProfessionProfile(role, "replace");
    }, [role, given]),
  );
}
