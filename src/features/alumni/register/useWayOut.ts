import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { askToLeave } from "../../../core/askToLeave";
import { useUnsaved } from "../../../core/useUnsaved";

/** What "Keluar" does. While the form holds something new, every other way out asks the same question; once it is sent, it closes. */
export function useWayOut({ isNew, isSent }: { isNew: boolean; isSent: boolean }) {
  const navigation = useNavigation();
  const asks = isNew && !isSent;
  useUnsaved(asks);
  useEffect(() => {
    if (isSent) navigation.goBack();
  }, [isSent, navigation]);
  return () => (asks ? navigation.goBack() : askToLeave("Lanjut Mengisi", navigation.goBack, { dismissable: true }));
}
