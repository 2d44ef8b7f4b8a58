import { Asset } from "expo-asset";
import reader from "zxing-wasm/reader/zxing_reader.wasm";

/** A browser that can't read codes gets a reader, which would otherwise be fetched from a foreign server. */
export async function prepareScanner(): Promise<void> {
  if ("BarcodeDetector" in globalThis) return;
  const { prepareZXingModule } = await import("barcode-detector");
  prepareZXingModule({ overrides: { locateFile: () => Asset.fromModule(reader).uri } });
}
