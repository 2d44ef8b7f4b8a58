import { toMoney } from "../../../helpers/money";
import { BRANCH_STUDENT_TYPE } from "../../../settings/app";
import type { PinCall } from "../../wallet";
import { topUp, withdraw } from "../requests";

/** What differs between putting money on a pupil's card and taking money off it. */
export interface CardMovement {
  label: string;
  minimum: number;
  /** The text below the field, which names the smallest amount. */
  hint: string;
  tooLittle: string;
  button: string;
  call: (card: { account_institution?: string; account_no?: string }, amount: number, pin: string) => PinCall;
  done: string;
  /** The money comes off the card, not out of the user's savings. */
  fromCard?: boolean;
}

const bounds = (minimum: number, hint: string, what: string) => ({
  minimum,
  hint: `${hint}: ${toMoney(minimum)}`,
  tooLittle: `Jumlah ${what} minimal ${toMoney(minimum)},-`,
});

export const deposit: CardMovement = {
  label: "Jumlah Pengisian",
  ...bounds(25_000, "Min. setoran", "pengisian"),
  button: "Lanjutkan Pembayaran",
  call: topUp,
  done: `Pengisian uang saku ${BRANCH_STUDENT_TYPE} berhasil.`,
};

export const withdrawal: CardMovement = {
  label: "Nominal Penarikan",
  ...bounds(5_000, "Min. penarikan", "penarikan"),
  button: "Lanjutkan",
  call: withdraw,
  done: `Penarikan uang saku ${BRANCH_STUDENT_TYPE} berhasil.`,
  fromCard: true,
};
