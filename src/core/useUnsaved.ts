import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { askToLeave } from "./askToLeave";

/**
 * While the screen holds something that isn't saved, every way out asks first. What comes back runs an action that may
 * leave without the question, since all is saved by then.
 */
export function useUnsaved(isUnsaved: boolean): (act: () => void) => void {
  const navigation = useNavigation();
  const passes = useRef(false);
  usePreventRemove(isUnsaved, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    // The end of a session asks nobody.
    if (passes.current || action.type === "RESET") leave();
    else askToLeave("Lanjut Mengisi", leave, { dismissable: true });
  });
  return useCallback((act) => {
    passes.current = true;
    act();
    passes.current = false;
  }, []);
}
