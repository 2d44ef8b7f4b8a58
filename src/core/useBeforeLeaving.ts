import { type NavigationAction, useNavigation, usePreventRemove } from "@react-navigation/native";

/**
 * While `active`, calls `decide` before anything closes the screen. `decide` can close the screen after all, by `go`.
 * The end of a session closes it without asking, because none of that user's screens may stay open.
 */
export function useBeforeLeaving(active: boolean, decide: (go: () => void, action: NavigationAction) => void): void {
  const navigation = useNavigation();
  usePreventRemove(active, ({ data: { action } }) => {
    const go = () => navigation.dispatch(action);
    if (action.type === "RESET") go();
    else decide(go, action);
  });
}
