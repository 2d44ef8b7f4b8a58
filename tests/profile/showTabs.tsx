import { fireEvent, screen } from "@testing-library/react-native";
import MainTab from "../../src/app/MainTab";
import type { Routes } from "../../src/components/page/routes";
import type { User } from "../../src/core/records";
import { setOnboarded } from "../../src/core/slices/main";
import { persistor, store } from "../../src/core/store";
import { device } from "../../src/device/info";
import { opened, showScreen } from "../showScreen";

const [welcome] = Object.values(opened("welcome"));
const routes: Routes = {
  welcome: { ...welcome, when: ({ main }) => main.onboarded },
  main: { screen: MainTab, header: false },
  ...opened("webview", "waiting_release"),
};

/** Opens the profile of one of the made-up people, on an Android phone unless told otherwise. */
export async function showProfile(phone: string, changes?: Partial<User>, platform: "android" | "ios" = "android") {
  await persistor.ready;
  store.dispatch(setOnboarded(false));
  showScreen(routes, phone, changes);
  device.platform = platform;
  fireEvent.press(await screen.findByRole("tab", { name: "Profil" }));
  await screen.findByText("Keamanan Akun");
}
