import type { Call } from "../../core/request";
import * as requests from "./requests";

export interface Secrets {
  old: string;
  fresh: string;
  /** The new PIN or password, typed a second time. */
  repeated: string;
  /** The password of the user's account. */
  password: string;
}

/** One change of a PIN or password: what is asked for, what is refused right away, and what is sent. */
export interface CredentialChange {
  fields: Partial<Record<keyof Secrets, string>>;
  /** Whether the fields open a keypad with digits. The field for the account's password never does. */
  digits?: boolean;
  /** How many characters fit into a field for a PIN. */
  length?: number;
  button: string;
  /** Each reason to refuse what was typed, and whether it applies. The user is told the first one that does. */
  refusals: (typed: Secrets, demo: boolean) => [refused: boolean, text: string][];
  call: (typed: Secrets) => Call;
  done: string;
}

/** A PIN that is too easy to guess. */
const TRIVIAL = "123456";

const unequalPins = ({ fresh, repeated }: Secrets): [boolean, string] => [
  fresh !== repeated,
  "PIN konfirmasi belum sama dengan PIN baru.",
];
const trivial = ({ fresh }: Secrets): [boolean, string] => [
  fresh === TRIVIAL,
  `Tidak dapat menggunakan ${TRIVIAL} sebagai PIN.`,
];
/** The PIN needs exactly six digits, since the pad on which the user confirms payments takes no more and no less. */
const unfitForPad = ({ fresh }: Secrets): [boolean, string][] => [
  [fresh.length < 6, "PIN Baru minimal berisi 6 karakter."],
  [!/^\d{6}$/.test(fresh), "PIN Baru harus terdiri dari 6 angka."],
];

export const newPin: CredentialChange = {
  fields: { fresh: "PIN Baru", repeated: "Konfirmasi PIN Baru" },
  digits: true,
  length: 6,
  button: "Buat",
  refusals: (typed) => [unequalPins(typed), trivial(typed), ...unfitForPad(typed)],
  call: ({ fresh }) => requests.createPin(fresh),
  done: "Pembuatan PIN berhasil.",
};

/** A pupil with a card. The pupil's id stands in one of these two fields. */
export interface CardHolder {
  account_student?: number | string;
  users?: { student_id?: number | string }[];
}

export const cardPin = ({ account_student, users }: CardHolder): CredentialChange => ({
  fields: { fresh: "PIN Dompa Baru", repeated: "Konfirmasi PIN Dompa Baru", password: "Password Akun Anda" },
  digits: true,
  length: 6,
  button: "Buat",
  refusals: (typed) => [unequalPins(typed), trivial(typed), [!typed.fresh, "PIN Dompa Baru harus diisi."]],
  call: ({ fresh, password }) => requests.changeCardPin(account_student || users?.[0]?.student_id, fresh, password),
  done: "Penggantian PIN berhasil.",
});

export const changedPin: CredentialChange = {
  fields: { old: "PIN Lama", fresh: "PIN Baru", repeated: "Konfirmasi PIN Baru" },
  digits: true,
  button: "Ubah",
  refusals: (typed, demo) => [
    [typed.old === typed.fresh, "PIN baru tidak boleh sama dengan PIN lama."],
    unequalPins(typed),
    [demo, "Tidak diperkenankan merubah PIN akun demo."],
    ...unfitForPad(typed),
  ],
  call: ({ old, fresh }) => requests.changePin(old, fresh),
  done: "Penggantian PIN berhasil.",
};

export const changedPassword: CredentialChange = {
  fields: { old: "Password Lama", fresh: "Password Baru", repeated: "Konfirmasi Password Baru" },
  button: "Ubah",
  refusals: ({ old, fresh, repeated }, demo) => [
    [old === fresh, "Password baru tidak boleh sama dengan password lama."],
    [fresh !== repeated, "Password konfirmasi belum sama dengan password baru."],
    [demo, "Tidak diperkenankan merubah password akun demo."],
  ],
  call: ({ old, fresh }) => requests.changePassword(old, fresh),
  done: "Penggantian password berhasil.",
};
