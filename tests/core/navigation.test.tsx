import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { stackOf } from "../../src/components/page/routes";
import { goBack, navigate, navigationRef, replace } from "../../src/core/navigation";
import { persistor } from "../../src/core/store";
import { renderScreen } from "../render";

const named = (name: string) => ({ screen: () => <Text>{`Ini ${name}`}</Text> });
const Home = stackOf({ home: named("beranda"), market: named("bayar"), profile: named("riwayat") });
const Root = stackOf({ main: { screen: Home }, success: named("selesai") });

test("the way back from a payment's success leads to no pay button", async () => {
  await persistor.ready;
  renderScreen(<Root />);
  act(() => navigate("market"));
  act(() => navigate("success"));
  expect(screen.getByText("Ini selesai")).toBeTruthy();

  act(() => replace("main", { screen: "profile", initial: false }));
  expect(screen.getByText("Ini riwayat")).toBeTruthy();
  act(goBack);
  expect(navigationRef.getCurrentRoute()?.name).toBe("home");
  act(goBack);
  expect(navigationRef.getCurrentRoute()?.name).toBe("home");
});

test("the application's main screen is reached from a stack whose own first route has its name", async () => {
  await persistor.ready;
  const Exams = stackOf({ main: named("ujian") });
  const Tabs = stackOf({ home: named("beranda"), quiz: { screen: Exams }, profile: named("riwayat") });
  const Application = stackOf({ main: { screen: Tabs } });
  renderScreen(<Application />);
  act(() => navigate("quiz"));
  act(() => navigate("main", { screen: "profile" }));
  expect(screen.getByText("Ini riwayat")).toBeTruthy();
});
