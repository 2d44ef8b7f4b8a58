import { screen } from "@testing-library/react-native";
import { worships } from "../../backend/data/worship";
import { islamiRoutes } from "../../src/features/islami/routes";
import { gone, press, showScreen } from "../showScreen";

afterEach(() => jest.restoreAllMocks());

test("each tab shows the guides of its own kind, also when another kind has none", async () => {
  jest.replaceProperty(worships as unknown[], 0, null);
  const { PanduanIbadah } = islamiRoutes;
  showScreen({ PanduanIbadah });
  await press("Sunnah");
  await screen.findByText("Sholat Dhuha");
  await press("Wajib");
  await gone("Sholat Dhuha");
});
