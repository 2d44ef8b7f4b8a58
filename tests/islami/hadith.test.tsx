import { StackActions } from "@react-navigation/native";
import { act, screen } from "@testing-library/react-native";
import { goBack, navigate, navigationRef, replace } from "../../src/core/navigation";
import { endSession } from "../../src/core/request";
import { islamiRoutes } from "../../src/features/islami/routes";
import { opened, press, showScreen } from "../showScreen";

test.each<[string, way: () => void, leadsTo: string | RegExp]>([
  ["going back shows the first tab", goBack, "Contoh hadis 1"],
  ["an iPhone's swipe shows the first tab", () => navigationRef.dispatch(StackActions.pop()), "Contoh hadis 1"],
  ["the way to the first page leaves the hadith", () => navigationRef.dispatch(StackActions.popToTop()), /^islamipage/],
  ["the way to a page below leaves the hadith", () => navigate("islamipage"), /^islamipage/],
  ["another page takes the place of the hadith", () => replace("profile"), /^profile/],
  ["the end of the session leaves the hadith", endSession, /^main/],
])("on the second tab of the hadith %s", async (_, way, leadsTo) => {
  showScreen({ ...opened("islamipage"), Hadis: islamiRoutes.Hadis, ...opened("profile", "main") }, "0812 0000 0201");
  await screen.findByText(/^islamipage/);
  act(() => navigate("Hadis"));
  await screen.findByText("Contoh hadis 1");
  await press("Book");
  expect(screen.queryByText("Contoh hadis 1")).toBeNull();
  act(way);
  await screen.findByText(leadsTo);
});
