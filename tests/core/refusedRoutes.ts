import type { Every, NameIn, Read, RowIn } from "../../src/app/routeParams";
import type { ScreenProps } from "../../src/components/page/routes";
import { navigate, push, replace, returnTo } from "../../src/core/navigation";

/**
 * Never runs. Each call is a mistake that the compiler has to find; if it misses one, it complains about the comment.
 */
export function refused({ navigation }: ScreenProps) {
  // @ts-expect-error: a misspelt name
  navigate("walet");
  // @ts-expect-error: a missing parameter
  push("webview", { title: "Ujian" });
  // @ts-expect-error: a screen that doesn't stand in that stack
  replace("wallet", { screen: "homepage" });
  // @ts-expect-error: a result that the screen doesn't read
  returnTo("activate", { latitude: -7 });
  // @ts-expect-error: none of the parameters that the screen reads
  navigation.navigate("event_detail");
}

type Strange<Row> = Row extends { initialParams: infer Given }
  ? Exclude<keyof Given, keyof NonNullable<Read<Row>>>
  : never;
type Names = NameIn<Every>;

/**
 * Finds parameters in the route tables that the route's screen doesn't read, such as "camera.scren". There are none.
 */
export const unread: Record<{ [Name in Names]: `${Name}.${Strange<RowIn<Every, Name>>}` }[Names], never> = {};
