import { act, fireEvent, screen } from "@testing-library/react-native";
import { backend, resetBackend } from "../../backend/app";
import { useUserSetup } from "../../src/app/useUserSetup";
import { type Routes, stackOf } from "../../src/components/page/routes";
import { navigationRef } from "../../src/core/navigation";
import { queryClient } from "../../src/core/queries";
import type { User } from "../../src/core/records";
import { setProd } from "../../src/core/slices/api";
import { clearUser, setUser } from "../../src/core/slices/main";
import { persistor, store } from "../../src/core/store";
import { Text } from "../../src/core/theme";
import { accountRoutes } from "../../src/features/account/routes";
import { pinRoutes, securityRoutes } from "../../src/features/credentials/routes";
import { renderScreen } from "../render";

const Opened = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
);
const { forgot_password } = accountRoutes;
const Stack = stackOf({ ...securityRoutes, ...pinRoutes, forgot_password, main: { screen: Opened } } as Routes);

function App() {
  useUserSetup();
  return <Stack />;
}

/** Opens the menu of account security for one of the made-up people, or another of its screens. */
export async function showSecurity(phone: string, changes: Partial<User> = {}, route?: string) {
  await persistor.ready;
  store.dispatch(setUser({ ...backend.signIn(phone), ...changes }));
  renderScreen(<App />);
  await screen.findByText("Ubah Password");
  if (route) act(() => navigationRef.navigate(route));
}

export function leaveSecurity(): void {
  store.dispatch(clearUser());
  store.dispatch(setProd());
  queryClient.clear();
  resetBackend();
}

/** The topmost thing with these words. */
const top = <Found,>(found: Found[]) => found.at(-1) as Found;
/** What follows at once, such as a reply of the services, belongs to the press. */
export const press = async (words: string | RegExp) => {
  const found = top([...(await screen.findAllByText(words)), ...screen.queryAllByLabelText(words)]);
  await act(async () => void fireEvent.press(found));
};
export const type = async (label: string, text: string) =>
  fireEvent.changeText(top(await screen.findAllByLabelText(label)), text);
