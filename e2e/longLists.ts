/** Opens screens with lists as long as they ever get, for `measure.ts`. */
import type { Page } from "playwright-core";
import { campaignAccount, campaigns } from "../backend/data/campaigns";
import { places } from "../backend/data/institution";
import { db } from "../backend/state";
import { formatDateTime } from "../src/helpers/dates";
import { Phone } from "./phone";
import { signedIn } from "./signedIn";

/**
 * The pupil whose rows are multiplied below; it has to be the one that `opens` reaches by the name
 * Hafidz Hakim.
 */
const HAFIDZ = 63;
/**
 * Has to be the class that `manyPupils` opens by tapping "Kelas VII-A".
 */
const VII_A = 201;

/**
 * Signs in, loads the application, then taps Hafidz's name and each of `ways` in the order given.
 * Callers put their rows into `db` first, so that they are there when the screens ask for them.
 */
async function opens(page: Page, address: string, ...ways: string[]) {
  const phone = new Phone(page, address);
  await signedIn(phone, "0812 0000 0201");
  await page.goto(address);
  for (const words of ["Hafidz Hakim", ...ways]) await phone.tap(words);
}

/** A pupil's 120 unpaid bills. */
export const manyBills = (address: string) => async (page: Page) => {
  // Counts just the bills that the copies have to join: those without an installment or an office.
  const open = db.bills.filter(({ student, installment, office }) => student === HAFIDZ && !installment && !office);
  const [bill] = open;
  // With 4 open bills this adds 116, with ids from 100004 to 100119. The copies are open too, so a
  // second call on the same data finds 120 and adds none. Without a bill to copy the loop does not
  // run.
  for (let more = open.length; bill && more < 120; more++) db.bills.push({ ...bill, id: 100_000 + more });
  // The last tap looks for a text with the number 120 in it, so it works only if the pupil has
  // exactly that many.
  await opens(page, address, "Syahriah", "120 tagihan terpilih.");
};

/** A pupil's 500 checkups, in a list that loads page by page. */
export const manyCheckups = (address: string) => async (page: Page) => {
  const checkups = db.records.filter(({ kind, student_id }) => kind === "medical" && student_id === HAFIDZ);
  // Repeats the pupil's checkups in turn: with three of them the copies follow the pattern 0, 1,
  // 2, 0, 1. At least one has to exist, or the new rows would have nothing but an id. The 500 come
  // on top of those already there.
  for (let more = 0; more < 500; more++)
    db.records.push({ ...(checkups[more % checkups.length] as (typeof checkups)[number]), id: 100_000 + more });
  await opens(page, address, "Lainnya", "Kesehatan");
};

/** The history of a user who has bought 500 things this month. */
export const manyPurchases = (address: string) => async (page: Page) => {
  const phone = new Phone(page, address);
  // All purchases get the present moment, which puts them into this month.
  const created_on = formatDateTime(new Date(), "YYYY-MM-DD HH:mm:ss");
  for (let number = 1; number <= 500; number++) {
    // The code is the key in the map as well as a field of the purchase, so each number makes its
    // own entry and a second run overwrites instead of adding.
    const trx_code = `PLS${number}`;
    const sold = { remarks: `Pulsa ${number}`, status_level: 2, status_provider: "00" };
    db.purchases.set(trx_code, { ...sold, trx_code, created_on, user: 1, asked: 0 });
  }
  // Runs on each load before the page's own scripts, so the application starts with an empty
  // session storage.
  await page.addInitScript(() => sessionStorage.clear());
  await signedIn(phone, "0812 0000 0201");
  await page.goto(address);
  await phone.tap("Loket");
  await phone.tap("Riwayat");
  await phone.sees("Pulsa 500");
};

/** A pupil's 300 recitations for one target. */
export const manyRecitations = (address: string) => async (page: Page) => {
  const recitation_date = formatDateTime(new Date(), "YYYY-MM-DD HH:mm:ss");
  // The progress below refers to this target by its id 1, and the last tap finds it by its title;
  // change them together.
  const target = { id: 1, topic: 1, topic_name: "Qur'an", title: "Juz Dua", student: HAFIDZ, user: 2 };
  db.recitations.targets.push(target);
  // Each recitation covers a single page, the one with its own number: the 17th goes from page 17
  // to page 17.
  for (let id = 1; id <= 300; id++)
    db.recitations.progress.push({ id, target: 1, recitation_date, attendance: "present", page_from: id, page_to: id });
  await opens(page, address, "Mengaji", "Juz Dua");
};

/** A study group of 60 pupils. */
export const manyMembers = (address: string) => async (page: Page) => {
  const phone = new Phone(page, address);
  // The members below point to this group by its id 1, and the tap below finds it by its name.
  db.recitations.majelis.push({ id: 1, user: 2, majlis_name: "Halaqah Subuh", topics: [] });
  // Takes pupils who exist already instead of copying any, so the group is smaller than 60 if `db`
  // has fewer. The index gives the memberships ids from 100000 to 100059.
  for (const [index, { id: student }] of db.students.slice(0, 60).entries())
    db.recitations.members.push({ id: 100_000 + index, majlis: 1, student });
  await signedIn(phone, "0812 0000 0202");
  await page.goto(address);
  for (const words of ["Ustadz", "Mengaji", "Halaqah Subuh"]) await phone.tap(words);
  // A row that starts with eight digits and a slash shows that the members are there, whoever
  // comes first.
  await phone.sees(/^\d{8} \/ /);
};

/** A class of 60 pupils, whom the teacher marks as present or absent. */
export const manyPupils = (address: string) => async (page: Page) => {
  const phone = new Phone(page, address);
  const pupils = db.students.filter(({ class_id }) => class_id === VII_A);
  // Copies the first twelve pupils in turn, so the class needs at least twelve of its own. For 14
  // it takes the pupil at index 2 and gives the copy the id 100014 and the `nis` "14".
  for (let more = pupils.length; more < 60; more++)
    db.students.push({ ...(pupils[more % 12] as (typeof pupils)[number]), id: 100_000 + more, nis: `${more}` });
  await signedIn(phone, "0812 0000 0202");
  await page.goto(address);
  for (const words of ["Guru", "Mengajar", "Kelas VII-A", "Absensi Peserta Didik"]) await phone.tap(words);
  await phone.sees("Abdullah Kurniawan");
};

/** 500 reports in a counsellor's list. */
export const manyReports = (address: string) => async (page: Page) => {
  const phone = new Phone(page, address);
  const [report] = db.records.filter(({ kind }) => kind === "counseling");
  // Ids start at 200000 because `manyCheckups` puts its copies into the same `db.records` from
  // 100000 on.
  for (let more = 0; report && more < 500; more++) db.records.push({ ...report, id: 200_000 + more });
  await signedIn(phone, "0812 0000 0207");
  await page.goto(address);
  await phone.tap("Konselor");
  await phone.tap("Konseling Terbaru");
};

/** A teacher's activity with 500 participants. */
export const manyParticipants = (address: string) => async (page: Page) => {
  const phone = new Phone(page, address);
  // The subject of this activity is part of the text that is tapped below, so user 2 needs an
  // activity.
  const activity = db.events.find(({ user }) => user === 2);
  const rows = db.participants.filter(({ event }) => event === activity?.id);
  // Tops the activity up to 500, repeating its participants in turn; it needs one at least to copy
  // from.
  for (let more = rows.length; more < 500; more++)
    db.participants.push({ ...(rows[more % rows.length] as (typeof rows)[number]), id: 100_000 + more });
  await signedIn(phone, "0812 0000 0202");
  await page.goto(`${address}/development/lesson`);
  for (const words of ["Activities", `Subjek: ${activity?.subject}`]) await phone.tap(words);
  await phone.sees("Abdullah Hakim");
};

/** 2,000 gifts to one campaign. */
export const manyDonors = (address: string) => async (page: Page) => {
  // The gifts go to the account of campaign 1, while the tap below opens the first of `campaigns`.
  // Both have to be the same campaign for the long list to show.
  const gift = db.ledger.find(({ to }) => to === campaignAccount(1));
  for (let more = 0; gift && more < 2000; more++) db.ledger.push({ ...gift, id: 100_000 + more });
  const phone = new Phone(page, address);
  await signedIn(phone, "0812 0000 0201");
  await page.goto(address);
  for (const words of ["ZISWAF", campaigns[0]?.name ?? "", "Riwayat Donasi"]) await phone.tap(words);
};

/** The form of a new pupil, whose place of birth is one of the country's 514 cities. */
export const manyCities = (address: string) => async (page: Page) => {
  // Counts from the present length, so a second call on a full list adds nothing. Each new city
  // has its own id and name: the one for 40 is 1040, "KOTA CONTOH 40".
  for (let more = places.length; more < 514; more++)
    places.push({ ...(places[0] as (typeof places)[number]), city_id: 1000 + more, city_name: `KOTA CONTOH ${more}` });
  const phone = new Phone(page, address);
  await signedIn(phone, "0812 0000 0201");
  await page.goto(address);
  for (const words of ["Daftar Peserta Didik Baru", "Daftar Baru"]) await phone.tap(words);
  await phone.scrollsTo("Tempat Lahir");
  // Gives the form a second to settle after scrolling, before a caller taps the field.
  await page.waitForTimeout(1000);
};

/** Milliseconds from a tap on the field for the place of birth until the cities are there. */
export const citiesTime = (address: string) => async (page: Page) => {
  // Everything up to the open form happens before the clock starts.
  await manyCities(address)(page);
  // Both the tap and the clock are inside the page, so the time that Playwright needs to talk to
  // the browser is not counted.
  return page.evaluate(async () => {
    const field = document.querySelector("[aria-label^='Tempat Lahir']") as HTMLElement;
    const start = performance.now();
    field.click();
    // Looks once per frame, so the result is rounded up to the next frame. The name must not be on
    // the page before the tap, or the loop would end at once.
    while (!document.body.textContent.includes("KOTA SEMARANG")) await new Promise(requestAnimationFrame);
    return performance.now() - start;
  });
};

/** 500 bills of a member's loans. */
export const manyLoanBills = (address: string) => async (page: Page) => {
  const [bill] = db.loanBills;
  for (let more = 0; bill && more < 500; more++) db.loanBills.push({ ...bill, id: 100_000 + more });
  const phone = new Phone(page, address);
  await signedIn(phone, "0812 0000 0202");
  await page.goto(`${address}/development/lesson`);
  await phone.tap("Loan bills of Ahmad Fauzan");
};

/** A search that finds 3,000 alumni, all in one reply. */
export const manyAlumni = (address: string) => async (page: Page) => {
  const [known] = db.alumni;
  // The ids run from 100000 to 102999. Each name begins with the "Ahmad" that is searched for
  // below and ends with the id, which lets the last line wait for one certain row.
  for (let user_id = 100_000; known && user_id < 103_000; user_id++)
    db.alumni.push({ ...known, user_id, user_name: `Ahmad ${user_id}` });
  const phone = new Phone(page, address);
  await signedIn(phone, "0812 0000 0206");
  await page.goto(address);
  for (const words of ["Alumni", "Cari Alumni"]) await phone.tap(words);
  await phone.types("Cari nama...", "Ahmad");
  await phone.sees("Ahmad 100000");
};

/** The longest chapter of the Qur'an, which loads page by page. */
export const manyVerses = (address: string) => async (page: Page) => {
  const phone = new Phone(page, address);
  await signedIn(phone, "0812 0000 0201");
  await page.goto(address);
  for (const words of ["Islami", "Al Quran", "Al-Baqarah (286 ayat)"]) await phone.tap(words);
  // The Arabic-Indic digit one; once it shows, the verses are drawn and not just the heading.
  await phone.sees("\u0661");
};

/** The form of a new loan, with its slider. */
export const newLoan = (address: string) => async (page: Page) => {
  const phone = new Phone(page, address);
  await signedIn(phone, "0812 0000 0202");
  await page.goto(address);
  for (const words of ["Kopontren", "Pinjaman", "Buat Pinjaman"]) await phone.tap(words);
  // `slide` in `measure.ts` asks for the slider's position, so the slider has to be there first.
  await page.getByRole("slider").first().waitFor();
};

/** The roll of a driver's run with 300 pupils. */
export const manyOnRoll = (address: string) => async (page: Page) => {
  const pupils = db.students.filter(({ dormitory_id }) => dormitory_id === 1);
  // Copies the pupils of dormitory 1 in turn until it has 300. Only the id changes, so the copies
  // stay in the dormitory.
  for (let more = pupils.length; more < 300; more++)
    db.students.push({ ...(pupils[more % pupils.length] as (typeof pupils)[number]), id: 100_000 + more });
  const phone = new Phone(page, address);
  await signedIn(phone, "0812 0000 0209");
  await page.goto(address);
  for (const words of ["Sopir", "Penjemputan"]) await phone.tap(words);
  // Without `exact` the text would also match "Penjemputan", because Playwright otherwise looks
  // for a part of the text and ignores case.
  await page.getByText("Jemput", { exact: true }).first().tap();
  await phone.sees("Abdullah Hakim");
};
