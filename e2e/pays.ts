import { PIN } from "../backend/data/accounts";
import { moneyWays, type Way } from "../tests/wallet/moneyWays";
import type { Phone } from "./phone";

export async function typesPin(phone: Phone) {
  await phone.sees("Masukkan PIN Anda");
  for (const digit of PIN) await phone.tap(digit);
}

/** Goes from the home screen to a payment, and types the PIN there. */
export async function pays(phone: Phone, way: keyof typeof moneyWays) {
  const { steps, pinField, arrange }: Way = moneyWays[way];
  if (arrange) {
    arrange();
    // The home screen may show what `arrange` has changed.
    await phone.page.goto(phone.address);
  }
  for (const step of steps) await (typeof step === "string" ? phone.tap(step) : phone.types(...step));
  if (!pinField) return typesPin(phone);
  await phone.types(pinField, PIN);
  await phone.tap("Lanjutkan");
}
