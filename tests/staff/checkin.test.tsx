import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import * as Location from "expo-location";
import { backend } from "../../backend/app";
import { recordId } from "../../backend/applications";
import { db } from "../../backend/state";
import { staffRoutes } from "../../src/features/staff/routes";
import { press, showScreen } from "../showScreen";

// Node's forms take no phone file.
jest.mock("../../src/device/file", () => ({
  filePart: async ({ name, type }: File) => new File(["picture"], name, { type }),
}));
jest.mock("expo-location", () => ({
  Accuracy: { High: 4 },
  getForegroundPermissionsAsync: async () => ({ granted: true }),
  getCurrentPositionAsync: jest.fn(),
}));

const ahmad = "0812 0000 0202";

/** Metres north of the gate, which is 20 m wide. */
function stand(metres: number) {
  const coords = { latitude: -7.05 + metres / 111_195, longitude: 110.39 };
  jest.mocked(Location.getCurrentPositionAsync).mockResolvedValue({ coords } as Location.LocationObject);
}

function open(route: keyof typeof staffRoutes, initialParams: object, phone = ahmad) {
  showScreen({ [route]: { ...staffRoutes[route], initialParams } }, phone);
}

const button = (name: string) => screen.findByRole("button", { name });
const today = () => db.workdays.filter(({ end_status }) => end_status === "starting");

async function takeSelfie() {
  await press("selfie.png");
  await waitFor(() => expect(screen.queryByText("selfie.png")).toBeNull());
}

test("x", async () => {
  stand(40);
  open("general_checkin", { type: "teacher", id: recordId(2, "teacher") });
  await press("Klik untuk memilih sekolah");
  await press("SMA Baitul Vanora");
  await press("Klik untuk memilih lokasi");
  await press("Gerbang Utama");
  await screen.findByText(/^Anda berada 15 meter/);
  expect(screen.queryByText("Foto Selfie")).toBeNull();
  stand(10);
  fireEvent.press(await button("Muat ulang"));
  await takeSelfie();
  const checkIn = await button("Checkin");
  for (let tap = 0; tap < 10; tap++) fireEvent.press(checkIn);
  await screen.findByText("Checkin Berhasil !!!");
  expect(today()).toHaveLength(1);
  screen.debug(undefined, { maxDepth: 1 } as never);
});
