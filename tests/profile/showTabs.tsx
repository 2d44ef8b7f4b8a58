import { fireEvent, screen } from "@testing-library/react-native";
import { backend, resetBackend } from "../../backend/app";
import MainTab from "../../src/app/MainTab";
import { stackOf } from "../../src/components/page/routes";
import { closeAlert } from "../../src/core/messages";
import { queryClient } from "../../src/core/queries";
import type { User } from "../../src/core/records";
import { clearUser, setOnboarded, setUser } from "../../src/core/slices/main";
import { persistor, store } from "../../src/core/store";
import { Text } from "../../src/core/theme";
import { device } from "../../src/device/info";
import { renderScreen } from "../render";

const Opened = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
);
const Root = stackOf({
  welcome: { screen: Opened, when: ({ main }) => main.onboarded },
  main: { screen: MainTab, header: false },
  webview: { screen: Opened },
  waiting_release: { screen: Opened },
});

/** Opens the profile of one of the made-up people, on an Android phone unless told otherwise. */
export async function showProfile(phone: string, changes: Partial<User> = {}, platform: "android" | "ios" = "android") {
  await persistor.ready;
  device.platform = platform;
  store.dispatch(setOnboarded(false));
  store.dispatch(setUser({ ...backend.signIn(phone), ...changes }));
  renderScreen(<Root />);
  fireEvent.press(await screen.findByRole("tab", { name: "Profil" }));
  await screen.findByText("Keamanan Akun");
}

export function leaveProfile(): void {
  closeAlert();
  store.dispatch(clearUser());
  queryClient.clear();
  resetBackend();
}
