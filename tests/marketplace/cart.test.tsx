import { act, fireEvent, screen } from "@testing-library/react-native";
import { marketplaceRoutes } from "../../src/features/marketplace/routes";
import { press, showScreen } from "../showScreen";

test("each of many quick taps counts, up to what the merchant has", async () => {
  showScreen({ Cart: marketplaceRoutes.Cart });
  const plus = await screen.findByLabelText("Tambah Sepatu Lari");
  const taps = (count: number) =>
    act(() => {
      for (let tap = 0; tap < count; tap++) fireEvent.press(plus);
    });
  taps(3);
  await screen.findByText("4 Barang (0.5 kg)");
  taps(20);
  await screen.findByText("18 Barang (0.5 kg)");
  fireEvent.press(screen.getByLabelText("Hapus Sepatu Lari"));
  await press("Batal");
  await screen.findByText("18 Barang (0.5 kg)");
});
