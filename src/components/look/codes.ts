import JsBarcode from "jsbarcode";
import { create } from "qrcode/lib/core/qrcode";

export interface Code {
  /** The size is counted in the code's narrowest bars or smallest squares. */
  width: number;
  height: number;
  /** The dark parts, as the data of an SVG path. */
  path: string;
}

/** Makes a barcode or QR code. Fails if the format can't hold the text. */
export function encode(text: unknown, format: string): Code {
  if (typeof text !== "string" || !text) throw new Error("There is no text to encode.");
  return format === "QR" ? qrCode(text) : barcode(text, format);
}

function barcode(text: string, format: string): Code {
  const drawn: { encodings?: { data: string }[] } = {};
  JsBarcode(drawn, text, { format });
  const bars = drawn.encodings?.map(({ data }) => data).join("") ?? "";
  const dark = [...bars.matchAll(/1+/g)].map(({ index, 0: bar }) => `M${index} 0h${bar.length}v1h-${bar.length}z`);
  return { width: bars.length, height: 1, path: dark.join("") };
}

/** Adds the empty margin without which scanners can't read the code. */
function qrCode(text: string): Code {
  const { size, data } = create(text, { errorCorrectionLevel: "M" }).modules;
  const dark = Array.from(data, (on, i) => (on ? `M${2 + (i % size)} ${2 + Math.floor(i / size)}h1v1h-1z` : ""));
  return { width: size + 4, height: size + 4, path: dark.join("") };
}
