import { palette } from "../palette";
import { disc } from "../shapes";
import { block, lines } from "../solids";
import { featureIcon, portrait } from "./feature";
import { WalletIcons } from "./wallet";

/** What the menu of a student's card has besides the features' own icons. */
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
