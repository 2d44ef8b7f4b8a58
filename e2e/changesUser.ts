import { PASSWORD } from "../backend/data/accounts";
import type { Phone } from "./phone";

export async function signsIn(phone: Phone, number: string) {
  await phone.tap("Masuk");
  await phone.page.getByRole("button", { name: "Masuk" }).tap();
  await phone.types("Nomor HP", number);
  await phone.types("Password", PASSWORD);
  await phone.tap("Masuk");
}

/** Begins on the home screen. */
export async function signsOut(phone: Phone) {
  await phone.tap("Profil");
  await phone.scrollsTo("Keluar");
  await phone.tap("Keluar");
  await phone.sees("Apakah Anda yakin ingin keluar dari akun Anda?");
  await phone.tap("Keluar");
  await phone.seesNo("Profil");
}
