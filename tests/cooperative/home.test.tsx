import { screen } from "@testing-library/react-native";
import { next } from "../../backend/faults";
import { memberWithPocket } from "../../backend/services/cooperative";
import { cooperativeRoutes } from "../../src/features/cooperative/routes";
import { press, showScreen } from "../showScreen";

test("a member sees what they have, and another try where it didn't load", async () => {
  memberWithPocket();
  next("GET", "member/profile", "break");
  showScreen(cooperativeRoutes, "0812 0000 0201");
  await press("Coba Lagi");
  await screen.findByText("12.34.5678");
  await screen.findByText("Umroh");
  // Of the pocket, and of the mandatory saving.
  expect(screen.getAllByText("Rp 50.000")).toHaveLength(2);
});
