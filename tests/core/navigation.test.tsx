import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { stackOf } from "../../src/components/page/routes";
import { goBack, navigate, navigationRef, replace } from "../../src/core/navigation";
import { persistor } from "../../src/core/store";
import { renderScreen } from "../render";

const named = (name: string) => ({ screen: () => <Text>{`Ini ${name}`}</Text> });
const Home = stackOf({ homepage: named("beranda"), pay: named("bayar"), history: named("riwayat") });
const Root = stackOf({ main: { screen: Home }, success: named("selesai") });

test("the way back from a payment's success leads to no pay button", async () => {
  await persistor.ready;
  renderScreen(<Root />);
  act(() => navigate("pay"));
  act(() => navigate("success"));
  expect(screen.getByText("Ini selesai")).toBeTruthy();

  act(() => replace("main", { screen: "history", initial: false }));
  expect(screen.getByText("Ini riwayat")).toBeTruthy();
  act(goBack);
  expect(navigationRef.getCurrentRoute()?.name).toBe("homepage");
  act(goBack);
  expect(navigationRef.getCurrentRoute()?.name).toBe("homepage");
});
