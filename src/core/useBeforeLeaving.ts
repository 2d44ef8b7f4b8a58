import { type NavigationAction, useNavigation, usePreventRemove } from "@react-navigation/native";

/**
 * While `active`, `decide` is asked before anything closes the screen; `go` closes it after all. The end of a session asks
 * nobody: no screen of its user may stay.
 */
export function useBeforeLeaving(active: boolean, decide: (go: () => void, action: NavigationAction) => void): void {
  const navigation = useNavigation();
  usePreventRemove(active, ({ data: { action } }) => {
    const go = () => navigation.dispatch(action);
    if (action.type === "RESET") go();
    else decide(go, action);
  });
}
