import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { stackOf } from "../../src/components/page/routes";
import { goBack, push } from "../../src/core/navigation";
import { useLeave } from "../../src/core/useLeave";
import { renderScreen } from "../render";

let saved = () => false;

function Form() {
  const leave = useLeave(true);
  saved = () => leave(goBack);
  return <Text>Formulir</Text>;
}

test("an answer closes its own form, also when that lies under another screen by then", async () => {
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
