import { limb } from "../figures";
import { palette } from "../palette";
import { disc } from "../shapes";
import { block, lines, tick } from "../solids";
import { featureIcon, portrait } from "./feature";
import { WalletIcons } from "./wallet";

/** Icons for a pupil's card and records, in addition to the features' own icons. */
export const ProfilIcon = featureIcon(({ main }) => portrait({ head: "white cap", outfit: main }));

export const { uang_bekal: SaldoIcon, iuran_pendidikan: SyahriahIcon } = WalletIcons;

export const MutasiIcon = featureIcon(({ main, accent }) => [
  ...block([19, 13, 35, 47], main, 4, 8),
  { d: "M24 19L49 19L49 54L24 54Z", fill: palette.white },
  ...lines(28, 24, [10, 7, 10, 7], main[0], 7, 2.8),
  ...[0, 1, 2, 3].map((row) => ({ d: disc(44, 25.4 + row * 7, 2), fill: row % 2 ? palette.red : accent[0] })),
]);

export const LainnyaIcon = featureIcon(({ main, accent }) =>
  [0, 1, 2, 3].flatMap((tile) =>
    block([20 + (tile % 2) * 18, 20 + Math.floor(tile / 2) * 18, 15, 15], tile === 3 ? accent : main, 4, 5),
  ),
);

export const MahramIcon = featureIcon(({ main, accent }) => [
  ...portrait({ head: "white cap", outfit: main }, 27, 60, 0.48),
  ...portrait({ head: "hair", outfit: accent }, 49, 64, 0.36),
]);

export const OrganisasiIcon = featureIcon(({ main, accent }) => [
  { d: limb(36.65, 28, 36.65, 44, 2.4) + limb(21, 38, 52.3, 38, 2.4) + limb(21, 38, 21, 46, 2.4), fill: palette.slate },
  { d: limb(52.3, 38, 52.3, 46, 2.4), fill: palette.slate },
  ...block([28.65, 14, 16, 16], accent, 4, 5),
  ...[14, 30.65, 47.3].flatMap((x) => block([x, 44, 12, 12], main, 3, 4)),
]);

export const SuratIcon = featureIcon(({ main, accent }) => [
  ...block([15, 22, 43, 30], main, 4, 5),
  { d: "M17 24L36.5 42L56 24Z", fill: palette.white },
  { d: disc(36.5, 40, 5), fill: accent[0] },
]);

/** A sheet of questions, some of them answered. */
export const UjianIcon = featureIcon(({ main, accent }) => [
  ...block([18, 12, 37, 49], main, 4, 8),
  { d: "M23 18L50 18L50 55L23 55Z", fill: palette.white },
  ...[0, 1, 2].map((row) => tick(29, 26 + row * 11, 7, row < 2 ? palette.green : accent[0])),
  ...lines(35, 24.6, [11, 8, 11], main[0], 11, 2.8),
]);
