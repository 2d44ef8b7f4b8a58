import { StackActions, TabActions, useNavigation } from "@react-navigation/native";
import { type ReactNode, useEffect } from "react";
import { lazyScreen } from "../../components/page/lazyScreen";
import type { ScreenProps } from "../../components/page/routes";
import { useBeforeLeaving } from "../../core/useBeforeLeaving";

/** Another tab that opens a screen here says which it is. */
interface Visit {
  from?: string;
}

/** Back leads to the tab that has sent the user here, and however they leave, nothing stays of the visit. */
function useWayBack({ params: { from }, key }: ScreenProps<Visit>["route"]): void {
  const navigation = useNavigation();
  const tabs = navigation.getParent();
  useBeforeLeaving(!!from, (go) => {
    if (from && navigation.isFocused()) tabs?.dispatch(TabActions.jumpTo(from));
    else go();
  });

  useEffect(() => {
    if (!from) return;
    return tabs?.addListener("blur" as never, () => {
      const { routes, index } = tabs.getState();
      // Something may only lie over the tab.
      if (routes[index]?.name !== "islami")
        navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key });
    });
  }, [navigation, tabs, from, key]);
}

function LentScreen({ Own, ...props }: ScreenProps<Visit> & { Own: ReturnType<typeof lazyScreen> }) {
  useWayBack(props.route);
  return <Own {...props} />;
}

type Load<Params extends object> = () => Promise<{ default: (props: ScreenProps<Params>) => ReactNode }>;

/** A screen that other tabs may open, too. The way back is there before the screen's own code has loaded. */
export function lentScreen<Params extends object>(load: Load<Params>) {
  const Own = lazyScreen(load);
  return (props: ScreenProps<Params & Visit>) => <LentScreen Own={Own} {...props} />;
}
