import { palette, tones } from "../palette";
import { disc, poly } from "../shapes";
import { block, lines, plus } from "../solids";
import { featureIcon, portrait } from "./feature";

/** The five sections of a registration. */
export const PPDBAssets = {
  Siswa: featureIcon(({ main }) => portrait({ head: "white cap", outfit: main })),
  Wali: featureIcon(({ main, accent }) => [
    ...portrait({ head: "black cap", outfit: main }, 26, 62, 0.48),
    ...portrait({ head: "hair", outfit: accent }, 48, 62, 0.46),
  ]),
  Sekolah: featureIcon(({ main, accent }) => [
    ...block([17, 32, 39, 27], tones.white, 1, 10),
    { d: poly([12, 33], [36.5, 16], [61, 33]), fill: main[0] },
    { d: "M32 59L32 45L42 45L42 59Z", fill: accent[0] },
    ...[21, 46].map((x) => ({ d: `M${x} 38h7v7h-7Z`, fill: palette.sky })),
  ]),
  Kontak: featureIcon(({ main, accent }) => [
    { d: "M14 26Q14 22 18 22L31 22L35 27L56 27Q59 27 59 30L59 55L14 55Z", fill: main[1] },
    ...block([21, 17, 31, 30], tones.white, 2, 8),
    ...lines(26, 23, [18, 13, 16], accent[0], 7, 2.6),
    { d: "M12 37L61 37L58 58L15 58Z", fill: main[0] },
  ]),
  Lainnya: featureIcon(({ main, accent }) => [
    ...block([18, 13, 37, 48], main, 4, 8),
    { d: "M23 19L50 19L50 55L23 55Z", fill: palette.white },
    { d: disc(36.5, 31, 8), fill: accent[0] },
    { d: plus(36.5, 31, 5, 3), fill: palette.white },
    ...lines(28, 44, [17, 12], main[0], 6, 2.6),
  ]),
};
