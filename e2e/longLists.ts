/** Lists as long as they ever get, for a child of Siti's. */
import type { Page } from "playwright-core";
import { db } from "../backend/state";
import { Phone } from "./phone";
import { signedIn } from "./signedIn";

const HAFIDZ = 63;

async function opens(page: Page, address: string, ...ways: string[]) {
  const phone = new Phone(page, address);
  await signedIn(phone, "0812 0000 0201");
  await page.goto(address);
  for (const words of ["Hafidz Hakim", ...ways]) await phone.tap(words);
}

/** 120 bills, all of them to be paid. */
export const manyBills = (address: string) => async (page: Page) => {
  const open = db.bills.filter(({ student, installment, office }) => student === HAFIDZ && !installment && !office);
  const [bill] = open;
  for (let more = open.length; bill && more < 120; more++) db.bills.push({ ...bill, id: 100_000 + more });
  await opens(page, address, "Syahriah", "120 tagihan terpilih.");
};

/** 500 checkups, which load as they are read. */
export const manyCheckups = (address: string) => async (page: Page) => {
  const checkups = db.records.filter(({ kind, student_id }) => kind === "medical" && student_id === HAFIDZ);
  for (let more = 0; more < 500; more++)
    db.records.push({ ...(checkups[more % checkups.length] as (typeof checkups)[number]), id: 100_000 + more });
  await opens(page, address, "Lainnya", "Kesehatan");
};
