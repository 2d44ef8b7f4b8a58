import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import { stackOf } from "../../src/components/page/routes";
import Webview from "../../src/components/page/Webview";
import { goBack, navigate, replace } from "../../src/core/navigation";
import { endSession } from "../../src/core/request";
import { Text } from "../../src/core/theme";
import { renderScreen } from "../render";

const Stack = stackOf({
  start: { screen: () => <Text>Awal</Text> },
  webview: { screen: Webview, title: ({ title = "" }) => title },
  profile: { screen: () => <Text>Profil</Text> },
  main: { screen: () => <Text>Utama</Text> },
});
const development = "https://api.lumora.example/partner/kelvano";
const page = () => screen.getByTestId("web page");

async function open(params: { url: string; title?: string; isExam?: boolean }) {
  renderScreen(<Stack />);
  await screen.findByText("Awal");
  act(() => navigate("webview", params));
}

beforeEach(() => {
  jest.spyOn(Linking, "openURL").mockResolvedValue(true);
});

it("stays until leaving is confirmed, however one leaves", async () => {
  await open({ url: "https://ujian.example", title: "Ujian" });
  fireEvent(page(), "loadEnd");

  act(goBack);
  fireEvent.press(await screen.findByText("Tetap Disini"));
  await waitFor(() => expect(screen.queryByText("Tetap Disini")).not.toBeOnTheScreen());
  page();

  act(() => replace("profile"));
  fireEvent.press(await screen.findByText("Keluar"));
  await screen.findByText("Profil");
  await waitFor(() => expect(screen.queryByText("Keluar")).not.toBeOnTheScreen());
});

it("goes with the session, and so does the question whether to leave it", async () => {
  await open({ url: "https://ujian.example", isExam: true });
  act(goBack);
  await screen.findByText("Tetap Disini");
  act(endSession);
  await screen.findByText("Utama");
  await waitFor(() => expect(screen.queryByText("Tetap Disini")).not.toBeOnTheScreen());
});

it("hands pages of the development API to the device", async () => {
  await open({ url: "https://ujian.example", isExam: true });
  const asked = (url: string) => page().props.onShouldStartLoadWithRequest({ url });
  expect(asked("https://ujian.example/2")).toBe(true);
  expect(Linking.openURL).not.toHaveBeenCalled();
  expect(asked(development)).toBe(false);
  expect(Linking.openURL).toHaveBeenCalledWith(development);
});

it("doesn't load such a page as its first one either, nor wait for it", async () => {
  await open({ url: development });
  await waitFor(() => expect(Linking.openURL).toHaveBeenCalledWith(development));
  expect(screen.queryByTestId("web page")).not.toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByLabelText("Memuat")).not.toBeOnTheScreen());
});
