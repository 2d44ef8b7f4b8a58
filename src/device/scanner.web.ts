import { Asset } from "expo-asset";
import reader from "zxing-wasm/reader/zxing_reader.wasm";

/** Gives a reader to a browser that can't read codes. By default the library would load it from a foreign server. */
export async function prepareScanner(): Promise<void> {
  if ("BarcodeDetector" in globalThis) return;
  const { prepareZXingModule } = await import("barcode-detector");
  prepareZXingModule({ overrides: { locateFile: () => Asset.fromModule(reader).uri } });
}
