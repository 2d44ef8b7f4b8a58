import { act, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { readPosition } from "../../src/device/position";
import { islamiRoutes } from "../../src/features/islami/routes";
import { showScreen } from "../showScreen";

type Field = { x: number; y: number };
let tell: ((field: Field) => void) | undefined;

jest.mock("expo-sensors", () => ({
  Magnetometer: {
    setUpdateInterval: () => {},
    addListener: (listener: typeof tell) => {
      tell = listener;
      return { remove: () => {} };
    },
  },
}));
jest.mock("../../src/device/position", () => ({ readPosition: jest.fn() }));
jest.mock("../../src/device/permissions", () => ({ checkPermission: async () => "granted" }));

const position = jest.mocked(readPosition);
const open = () => showScreen({ QiblaDirection: islamiRoutes.QiblaDirection });
const pointer = () => screen.findByLabelText("Penunjuk kiblat");

test.each([
  ["north", { x: 0, y: 40 }, 294.5],
  ["east", { x: -40, y: 0 }, 204.5],
  ["south", { x: 0, y: -40 }, 114.5],
  ["west", { x: 40, y: 0 }, 24.5],
])("on a phone in Semarang that faces %s the pointer shows the way to the Kaaba", async (_, field, turned) => {
  position.mockResolvedValue({ latitude: -7.05, longitude: 110.39, mocked: false });
  open();
  await pointer();
  act(() => {
    for (let sample = 0; sample < 100; sample++) tell?.(field);
  });
  const { transform } = StyleSheet.flatten((await pointer()).props.style);
  const [{ rotate }] = transform as [{ rotate: string }];
  expect(Math.abs(Number.parseFloat(rotate) - turned)).toBeLessThanOrEqual(1.1);
});

test("without a compass the page says how to hold the phone", async () => {
  position.mockResolvedValue({ latitude: -7.05, longitude: 110.39, mocked: false });
  open();
  await pointer();
  await screen.findByText("Kompas tidak tersedia. Arahkan bagian atas ponsel ke utara.");
});

test("without a position the page says why, and shows no pointer", async () => {
  position.mockRejectedValue({ code: 5 });
  open();
  await screen.findByText("GPS Anda belum aktif, kami tidak dapat menentukan lokasi Anda.");
  expect(screen.queryByLabelText("Penunjuk kiblat")).not.toBeOnTheScreen();
});
