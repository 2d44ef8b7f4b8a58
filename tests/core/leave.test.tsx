import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { stackOf } from "../../src/components/page/routes";
import { showAlert } from "../../src/core/messages";
import { goBack, push } from "../../src/core/navigation";
import { useLeave } from "../../src/core/useLeave";
import { renderScreen } from "../render";
import { gone, press } from "../showScreen";

let saved = () => false;
let isUnsaved: boolean;

function Form() {
  const leave = useLeave(isUnsaved);
  saved = () => leave(goBack);
  return <Text>Formulir</Text>;
}

const Stack = stackOf({
  list: { screen: () => <Text>Daftar</Text> },
  webview: { screen: Form },
  success: { screen: () => <Text>Bacaan</Text> },
});

test.each([
  ["with something typed", true],
  ["with nothing but a choice", false],
])("the reply closes only the form that was sent, %s, also under another screen", async (_, typed) => {
  isUnsaved = typed;
  renderScreen(<Stack />);
  await screen.findByText("Daftar");
  act(() => push("webview", { url: "" }));
  act(() => push("success", undefined));
  await screen.findByText("Bacaan");
  let closed = true;
  act(() => {
    closed = saved();
  });
  expect(closed).toBe(false);
  screen.getByText("Bacaan");
  act(goBack);
  await screen.findByText("Daftar");
  expect(screen.queryByText("Formulir")).toBeNull();
});

test("a form that closes takes only its own question along", async () => {
  isUnsaved = true;
  renderScreen(<Stack />);
  await screen.findByText("Daftar");
  act(() => push("webview", { url: "" }));
  act(goBack);
  await press("Lanjut Mengisi");
  act(() => void showAlert({ title: "Pesan baru", btnLabel: "Baca" }));
  act(() => void saved());
  await gone("Formulir");
  // The button of an alert that closes takes no press.
  await press("Baca");
});
