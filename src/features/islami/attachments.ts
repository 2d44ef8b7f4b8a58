import { StackActions, TabActions, useNavigation, usePreventRemove, useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { navigate, navigationRef } from "../../core/navigation";
import { userNow } from "../../core/request";

/** A screen of another tab may open a viewer here; it says which, as the way back. */
export interface Visit {
  from?: string;
}

function tabNow(): string | undefined {
  const root = navigationRef.getRootState();
  const tabs = root?.routes[root.index]?.state;
  return tabs?.routes[tabs.index ?? 0]?.name;
}

export const showPicture = (image: string): void =>
  navigate("main", {
    screen: "islami",
    params: { screen: "image_detail", initial: false, params: { data: { image }, from: tabNow() } },
  });

export const showDocument = (pdf: string): void =>
  navigate("main", {
    screen: "islami",
    params: { screen: "DetailBuku", initial: false, params: { pdf, from: tabNow() } },
  });

/** For the viewers: back leads to the tab that has sent the user here, and however they leave, nothing stays of the visit. */
export function useWayBack({ from }: Visit): void {
  const navigation = useNavigation();
  const { key } = useRoute();
  const tabs = navigation.getParent();
  usePreventRemove(!!from, ({ data }) => {
    // Whoever has been signed out meanwhile isn't led back.
    if (from && navigation.isFocused() && userNow()) tabs?.dispatch(TabActions.jumpTo(from));
    else navigation.dispatch(data.action);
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
