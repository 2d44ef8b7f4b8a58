import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { askToLeave } from "./askToLeave";
import { closeAlert } from "./messages";
import { useThere } from "./useThere";

/**
 * While the screen holds something that isn't saved, every way out asks first. What comes back runs an action that may
 * leave without the question, since all is saved by then.
 */
export function useUnsaved(isUnsaved: boolean): (act: () => void) => void {
  const navigation = useNavigation();
  const passes = useRef(false);
  const asked = useRef(false);
  const there = useThere();
  usePreventRemove(isUnsaved, ({ data: { action } }) => {
    // By the answer all may be saved, and the screen gone.
    const leave = () => there.current && navigation.dispatch(action);
    // The end of a session asks nobody.
    if (passes.current || action.type === "RESET") leave();
    else {
      asked.current = true;
      askToLeave("Lanjut Mengisi", leave, { dismissable: true });
    }
  });
  return useCallback((act) => {
    passes.current = true;
    // The question may still stand there.
    if (asked.current) closeAlert();
    act();
    passes.current = false;
  }, []);
}
