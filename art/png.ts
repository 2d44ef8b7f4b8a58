/**
 * Makes PNG files smaller. The pictures are flat and need few colours: a file with a palette of 256 colours is about a
 * third of the size.
 */
import { crc32, deflateSync, inflateSync } from "node:zlib";

const signature = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);

interface Chunk {
  type: string;
  data: Buffer;
}

function read(png: Buffer): Chunk[] {
  const chunks: Chunk[] = [];
  for (let at = signature.length; at < png.length; ) {
    const length = png.readUInt32BE(at);
    chunks.push({ type: png.toString("latin1", at + 4, at + 8), data: png.subarray(at + 8, at + 8 + length) });
    at += length + 12;
  }
  return chunks;
}

function write({ type, data }: Chunk): Buffer {
  const [head, tail] = [Buffer.alloc(4), Buffer.alloc(4)];
  const body = Buffer.concat([Buffer.from(type, "latin1"), data]);
  head.writeUInt32BE(data.length);
  tail.writeUInt32BE(crc32(body));
  return Buffer.concat([head, body, tail]);
}

/** Undoes the filters of the rows, which store each byte as its difference from its neighbours. */
function unfilter(raw: Buffer, width: number, height: number, bytes: number): Buffer {
  const stride = width * bytes;
  const out = Buffer.alloc(stride * height);
  for (let y = 0; y < height; y++) {
    const filter = raw[y * (stride + 1)];
    for (let x = 0; x < stride; x++) {
      const at = y * stride + x;
      const left = x < bytes ? 0 : (out[at - bytes] ?? 0);
      const up = y ? (out[at - stride] ?? 0) : 0;
      const corner = x < bytes || !y ? 0 : (out[at - stride - bytes] ?? 0);
      const guess = left + up - corner;
      const [a, b, c] = [Math.abs(guess - left), Math.abs(guess - up), Math.abs(guess - corner)];
      const paeth = a <= b && a <= c ? left : b <= c ? up : corner;
      const before = [0, left, up, (left + up) >> 1, paeth][filter ?? 0] ?? 0;
      out[at] = (raw[y * (stride + 1) + 1 + x] ?? 0) + before;
    }
  }
  return out;
}

const split = (colour: number) => [colour >>> 24, (colour >> 16) & 255, (colour >> 8) & 255, colour & 255] as const;

/** How different two colours look. Colours that are nearly transparent hardly differ. */
function distance(one: number, other: number): number {
  const [[r, g, b, a], [r2, g2, b2, a2]] = [split(one), split(other)];
  const [p, q] = [a / 255, a2 / 255];
  return (r * p - r2 * q) ** 2 + (g * p - g2 * q) ** 2 + (b * p - b2 * q) ** 2 + (a - a2) ** 2;
}

/** Chooses the palette's colours one by one: always the colour without which the picture would change most. */
function choose(counts: Map<number, number>): { palette: number[]; index: Map<number, number> } {
  const all = [...counts].map(([colour, count]) => ({ colour, count, loss: Number.POSITIVE_INFINITY, nearest: 0 }));
  const palette: number[] = [];
  let next = all.reduce((best, entry) => (entry.count > best.count ? entry : best));
  while (palette.length < 256 && next.loss > 0) {
    palette.push(next.colour);
    for (const entry of all) {
      const loss = distance(entry.colour, next.colour);
      if (loss < entry.loss) Object.assign(entry, { loss, nearest: palette.length - 1 });
    }
    next = all.reduce((best, entry) => (entry.loss * entry.count > best.loss * best.count ? entry : best));
  }
  return { palette, index: new Map(all.map(({ colour, nearest }) => [colour, nearest])) };
}

/** Gives a PNG file a palette. The file has to have 8 bits for each channel, as a browser's screenshots do. */
export function compress(png: Buffer): Buffer {
  const chunks = read(png);
  const header = Buffer.from(chunks.find(({ type }) => type === "IHDR")?.data ?? []);
  const [width, height, bytes] = [header.readUInt32BE(0), header.readUInt32BE(4), header[9] === 6 ? 4 : 3];
  const packed = Buffer.concat(chunks.filter(({ type }) => type === "IDAT").map(({ data }) => data));
  const pixels = unfilter(inflateSync(packed), width, height, bytes);

  const colours = Array.from({ length: width * height }, (_, at) =>
    bytes === 4 ? pixels.readUInt32BE(at * 4) : (pixels.readUIntBE(at * 3, 3) * 256 + 255) >>> 0,
  );
  const counts = new Map<number, number>();
  for (const colour of colours) counts.set(colour, (counts.get(colour) ?? 0) + 1);
  const { palette, index } = choose(counts);

  const rows = Buffer.alloc((width + 1) * height);
  colours.forEach((colour, at) => {
    rows[at + Math.floor(at / width) + 1] = index.get(colour) ?? 0;
  });
  header[8] = 8;
  header[9] = 3;
  const alpha = Buffer.from(palette.map((colour) => split(colour)[3]));
  const small = [
    { type: "IHDR", data: header },
    { type: "PLTE", data: Buffer.from(palette.flatMap((colour) => split(colour).slice(0, 3))) },
    // App stores refuse icons that could be transparent.
    ...(alpha.some((value) => value < 255) ? [{ type: "tRNS", data: alpha }] : []),
    { type: "IDAT", data: deflateSync(rows, { level: 9 }) },
    { type: "IEND", data: Buffer.alloc(0) },
  ];
  return Buffer.concat([signature, ...small.map(write)]);
}
