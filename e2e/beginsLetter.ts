import type { Phone } from "./phone";

const subject = "Hafidz demam";

/** A guardian begins a letter about a child. Gives a function that fails if the letter has lost its subject. */
export async function beginsLetter(phone: Phone) {
  await phone.tap("Hafidz Hakim");
  await phone.tap("Lainnya");
  await phone.scrollsTo("Surat");
  await phone.tap("Surat");
  await phone.tap("Buat Surat");
  await phone.types("Perihal Surat", subject);
  return async () => {
    const typed = await phone.page.getByLabel("Perihal Surat", { exact: true }).inputValue();
    if (typed !== subject) throw new Error(`The letter says "${typed}"`);
  };
}
