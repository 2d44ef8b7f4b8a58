/*
 * Fills the open bills of pupil 63 up to 120, then signs in and taps through to the screen with
 * all of them.
 */
import type { Page } from "playwright-core";
import { db } from "../backend/state";
import { Phone } from "./phone";
import { signedIn } from "./signedIn";

/** Opens the bills of a child whose family has 120 of them to pay. */
export const manyBills = (address: string) => async (page: Page) => {
  const phone = new Phone(page, address);
  const [bill] = db.bills.filter(({ student }) => student === 63);
  const open = db.bills.filter(({ student, installment, office }) => student === 63 && !installment && !office);
  // Starts from the number of open bills, so 4 open ones lead to 116 copies, and none are added
  // once there are 120.
  for (let more = open.length; bill && more < 120; more++) db.bills.push({ ...bill, id: 100_000 + more });
  await page.addInitScript(() => localStorage.clear());
  await signedIn(phone, "0812 0000 0201");
  await page.goto(address);
  await phone.tap("Hafidz Hakim");
  await phone.tap("Syahriah");
  await phone.tap("120 tagihan terpilih.");
};
