import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { setStringAsync } from "expo-clipboard";
import { shareAsync } from "expo-sharing";
import { Platform } from "react-native";
import { islamiRoutes } from "../../src/features/islami/routes";
import { showScreen } from "../showScreen";

test("on Android a picture is shared, and its words are there to be pasted", async () => {
  jest.replaceProperty(Platform, "OS", "android");
  const { nasihat, image_detail } = islamiRoutes;
  showScreen({ nasihat, image_detail });
  fireEvent.press(await screen.findByLabelText("Nasihat 2"));
  fireEvent.press(await screen.findByLabelText("Bagikan"));
  await waitFor(() => expect(shareAsync).toHaveBeenCalled());
  expect(setStringAsync).toHaveBeenCalledWith(expect.stringMatching(/^Install .+ dan dapakan nasihat/));
  await screen.findByText("Teks telah disalin.");
});
