import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useEffect } from "react";
import { askToLeave } from "../../../core/askToLeave";

const ask = (leave: () => void) => askToLeave("Lanjut Mengisi", leave, { dismissable: true });

/** What "Keluar" does. While the form holds something new, every other way out asks the same question; once it is sent, it closes. */
export function useWayOut({ isNew, isSent }: { isNew: boolean; isSent: boolean }) {
  const navigation = useNavigation();
  const asks = isNew && !isSent;
  usePreventRemove(asks, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    // The end of a session asks nobody.
    if (action.type === "RESET") leave();
    else ask(leave);
  });
  useEffect(() => {
    if (isSent) navigation.goBack();
  }, [isSent, navigation]);
  return () => (asks ? navigation.goBack() : ask(navigation.goBack));
}
