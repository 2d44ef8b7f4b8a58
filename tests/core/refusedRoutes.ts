import type { ScreenProps } from "../../src/components/page/routes";
import { navigate, push, replace, returnTo } from "../../src/core/navigation";

/** Never runs: the compiler complains here as soon as it lets one of these pass. */
export function refused({ navigation }: ScreenProps) {
  // @ts-expect-error: a misspelt name
  navigate("walet");
  // @ts-expect-error: a missing parameter
  push("webview", { title: "Ujian" });
  // @ts-expect-error: a screen that doesn't stand in that stack
  replace("wallet", { screen: "homepage" });
  // @ts-expect-error: a result that the screen doesn't read
  returnTo("activate", { latitude: -7 });
  // @ts-expect-error: nothing of what the screen reads
  navigation.navigate("event_detail");
}
