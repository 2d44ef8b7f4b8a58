import { StackActions, TabActions, useNavigation } from "@react-navigation/native";
import { type ReactNode, useEffect } from "react";
import { lazyScreen } from "../../components/page/lazyScreen";
import type { ScreenProps } from "../../components/page/routes";
import { useBeforeLeaving } from "../../core/useBeforeLeaving";

interface Visit {
  /** The name of the tab that has opened the screen, if that is another tab. */
  from?: string;
}

/**
 * If another tab has opened this screen, the back button leads to that tab. The screen closes when the user leaves this
 * tab, in whichever way.
 */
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
      // The tab also loses the focus when a screen opens over all tabs. Then this screen stays.
      if (routes[index]?.name !== "islami")
        navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key });
    });
  }, [navigation, tabs, from, key]);
}

function LentScreen({ Screen, ...props }: ScreenProps<Visit> & { Screen: ReturnType<typeof lazyScreen> }) {
  useWayBack(props.route);
  return <Screen {...props} />;
}

type Load<Params extends object> = () => Promise<{ default: (props: ScreenProps<Params>) => ReactNode }>;

/**
 * A screen that other tabs can open, too. The back button leads to them even while the screen's own code still loads.
 */
export function lentScreen<Params extends object>(load: Load<Params>) {
  const Screen = lazyScreen(load);
  return (props: ScreenProps<Params & Visit>) => <LentScreen Screen={Screen} {...props} />;
}
