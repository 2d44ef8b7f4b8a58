import type { User } from "../../src/core/records";
import { countries, Indonesia } from "../../src/features/account/countries";

export interface Account extends User {
  email: string;
  photo: string;
  phone_country: string;
  password: string;
  /** Empty until the user has chosen a PIN. */
  pin: string;
  fcm: string;
}

/** The password and the PIN of the made-up accounts, unless `people` says otherwise. */
export const PASSWORD = "sendang123";
export const PIN = "271828";

type Person = [phone: string, name: string, face: "pria" | "wanita", who: string, fields: Partial<Account>];

/** At least one person for each role, and one for each step between signing up and a verified account. */
const people: Person[] = [
  ["0812 0000 0201", "Siti Rahmawati", "wanita", "wali dari tiga santri", { wali: 1, eva_balance: 2_450_000 }],
  ["0812 0000 0202", "Ahmad Fauzan", "pria", "ustadz dan guru", { ustadz: 1, teacher: 1, employee: 1 }],
  ["0812 0000 0203", "Dewi Lestari", "wanita", "guru dan pustakawan", { teacher: 1, librarian: 1 }],
  ["0812 0000 0204", "Rizky Maulana", "pria", "tutor", { tutor: 1 }],
  ["0812 0000 0205", "Hadi Purnomo", "pria", "dosen", { lecturer: 3 }],
  ["0812 0000 0206", "Laila Nurhaliza", "wanita", "mahasiswa dan alumni", { college: 1, alumni: 1 }],
  ["0812 0000 0207", "Ratna Wulandari", "wanita", "paramedis dan konselor", { paramedics: 1, counsellor: 1 }],
  ["0812 0000 0208", "Slamet Riyadi", "pria", "keamanan dan petugas piket", { security: 1, picket_officer: 1 }],
  [
    "0812 0000 0209",
    "Joko Susanto",
    "pria",
    "sopir, petugas katering dan laundry",
    { shuttle_officer: 1, catering_officer: 1, laundry_officer: 1 },
  ],
  ["0812 0000 0211", "Bayu Pratama", "pria", "baru mendaftar", { verification: "", account_kyc: "inexist", pin: "" }],
  ["0812 0000 0212", "Nur Aini", "wanita", "menunggu verifikasi diri", { account_kyc: "waiting", pin: "" }],
  [
    "0812 0000 0213",
    "Agus Setiawan",
    "pria",
    "verifikasi diri ditolak",
    { account_kyc: "rejected", kyc_decision_remarks: "Foto KTP tidak terbaca.", pin: "" },
  ],
  ["0812 0000 0214", "Wahyu Hidayat", "pria", "uang keluar diblokir", { wali: 1, moneyout_blocked: 1 }],
  [
    "0812 0000 0215",
    "Maryam Hasanah",
    "wanita",
    "guru, tutor dan wali, nomor HP belum terverifikasi",
    { teacher: 1, tutor: 1, wali: 1, verification: "", account_kyc: "inexist" },
  ],
  ["0812 0000 0210", "Tamu Demo", "pria", "akun demo, password 246810", { wali: 1, password: "246810" }],
];

/** Requests name a country by its two letters or by its calling code. */
const countryOf = (named: unknown) =>
  countries.find(({ code, dial_code }) => code === named || dial_code === named) ?? Indonesia;

/** A phone number as the services store it, however the user has typed it: "0812 ..." becomes "62812...". */
export function normalPhone(typed: unknown, country?: unknown): string {
  const { dial_code } = countryOf(country);
  const digits = String(typed).replace(/\D/g, "");
  return dial_code + digits.replace(new RegExp(`^(${dial_code}|0)`), "");
}

export const newAccount = (
  id: number,
  fields: Pick<Account, "name" | "phone" | "email" | "password"> & { phone_country?: string },
): Account => ({
  id,
  ...fields,
  phone: normalPhone(fields.phone, fields.phone_country),
  phone_country: countryOf(fields.phone_country).code,
  photo: "",
  pin: "",
  fcm: "",
  eva: `1010${String(id).padStart(6, "0")}`,
  eva_balance: 0,
  verification: "",
  account_kyc: "inexist",
  account_status: "active",
  moneyout_blocked: 0,
});

export const accounts = (): Account[] =>
  people.map(([phone, name, face, , fields], index) => ({
    ...newAccount(index + 1, {
      name,
      phone,
      email: `${name.toLowerCase().replace(/\W+/g, ".")}@contoh.example`,
      password: PASSWORD,
    }),
    photo: `/assets/pictures/${face}-${index + 1}.svg`,
    pin: PIN,
    // A savings account opens only once the user's identity is approved.
    eva_balance: fields.account_kyc ? 0 : 750_000,
    verification: "phone",
    account_kyc: "approved",
    ...fields,
  }));

/** Tells a developer which accounts there are to sign in with. */
export const signInHelp = (): string =>
  [
    `Akun contoh (password ${PASSWORD}, PIN ${PIN}):`,
    ...people.map(([phone, name, , who]) => `  ${phone}  ${name.padEnd(16)} ${who}`),
  ].join("\n");
