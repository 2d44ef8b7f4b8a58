import { act, fireEvent, screen } from "@testing-library/react-native";
import { useUserSetup } from "../../src/app/useUserSetup";
import { stackOf } from "../../src/components/page/routes";
import { navigationRef } from "../../src/core/navigation";
import type { User } from "../../src/core/records";
import { persistor } from "../../src/core/store";
import { accountRoutes } from "../../src/features/account/routes";
import { pinRoutes, securityRoutes } from "../../src/features/credentials/routes";
import { renderScreen } from "../render";
import { opened, signIn } from "../showScreen";

const { forgot_password } = accountRoutes;
const Stack = stackOf({ ...securityRoutes, ...pinRoutes, forgot_password, ...opened("main") });

function App() {
  useUserSetup();
  return <Stack />;
}

/** Signs one of the made-up people in, and opens the menu of account security or, with `route`, a screen behind it. */
export async function showSecurity(phone: string, changes: Partial<User> = {}, route?: string) {
  await persistor.ready;
  signIn(phone, changes);
  renderScreen(<App />);
  await screen.findByText("Ubah Password");
  if (route) act(() => navigationRef.navigate(route));
}

/** The last of the elements found, which lies on top. */
const top = <Found,>(found: Found[]) => found.at(-1) as Found;
/** Presses, and waits for what follows at once, such as a service's reply. */
export const press = async (words: string | RegExp) => {
  const found = top([...(await screen.findAllByText(words)), ...screen.queryAllByLabelText(words)]);
  await act(async () => void fireEvent.press(found));
};
export const type = async (label: string, text: string) =>
  fireEvent.changeText(top(await screen.findAllByLabelText(label)), text);
