import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { stackOf } from "../../src/components/page/routes";
import { goBack, push } from "../../src/core/navigation";
import { useLeave } from "../../src/core/useLeave";
import { renderScreen } from "../render";

let saved = () => false;
let isUnsaved: boolean;

function Form() {
  const leave = useLeave(isUnsaved);
  saved = () => leave(goBack);
  return <Text>Formulir</Text>;
}

test.each([
  ["with something typed", true],
  ["with nothing but a choice", false],
])("the reply closes only the form that was sent, %s, also under another screen", async (_, typed) => {
  isUnsaved = typed;
  const Stack = stackOf({
    list: { screen: () => <Text>Daftar</Text> },
    webview: { screen: Form },
    success: { screen: () => <Text>Bacaan</Text> },
  });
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
