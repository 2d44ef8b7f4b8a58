import { readFileSync } from "node:fs";
import { TextDecoder } from "node:util";
import { screen, waitFor, within } from "@testing-library/react-native";
import { prepareZXingModule, readBarcodes } from "zxing-wasm/reader";
import { Path, Svg } from "../src/device/svg";

// Node's own TextDecoder. The one that the application brings along for phones only knows UTF-8.
Object.assign(global, { TextDecoder });
const { buffer } = readFileSync(require.resolve("zxing-wasm/reader/zxing_reader.wasm"));
prepareZXingModule({ overrides: { wasmBinary: buffer as ArrayBuffer } });

const SCALE = 6;
const MARGIN = 10;

/**
 * Reads a drawn code with a real decoder, as a scanner would. `covered` is how much of the code's width a picture in
 * its middle hides, from 0 to 1.
 */
export async function readCode(label: "Kode QR" | "Barcode", covered = 0): Promise<string[]> {
  // Waits for the encoders, which load when the first code is drawn.
  const drawn = await waitFor(() => {
    const found = within(screen.getByLabelText(label));
    found.UNSAFE_getByType(Svg);
    return found;
  });
  const [, , columns = 0, rows = 0] = drawn.UNSAFE_getByType(Svg).props.viewBox.split(" ").map(Number);
  const tall = rows === 1 ? 40 : 1;
  const width = (columns + 2 * MARGIN) * SCALE;
  const height = (rows * tall + 2 * MARGIN) * SCALE;
  const data = new Uint8ClampedArray(width * height * 4).fill(255);
  const fill = (x: number, y: number, wide: number, high: number, shade: number) => {
    for (let row = Math.round((y + MARGIN) * SCALE); row < Math.round((y + high + MARGIN) * SCALE); row++)
      for (let column = Math.round((x + MARGIN) * SCALE); column < Math.round((x + wide + MARGIN) * SCALE); column++)
        data.fill(shade, (row * width + column) * 4, (row * width + column) * 4 + 3);
  };
  const path: string = drawn.UNSAFE_getByType(Path).props.d;
  for (const [, x, y, wide] of path.matchAll(/M(\d+) (\d+)h(\d+)/g)) fill(Number(x), Number(y), Number(wide), tall, 0);
  const hidden = columns * covered;
  if (hidden) fill((columns - hidden) / 2, (rows - hidden) / 2, hidden, hidden, 255);
  const found = await readBarcodes({ data, width, height, colorSpace: "srgb" } as ImageData);
  return found.map(({ format, text }) => `${format} ${text}`);
}
