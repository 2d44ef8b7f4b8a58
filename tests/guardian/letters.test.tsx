import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { goBack } from "../../src/core/navigation";
import { sentUntil } from "../../src/features/guardian/letters/records";
import { gone, press } from "../showScreen";
import { showChild } from "./showChild";

test("a letter stays until it has arrived, and arrives once", async () => {
  showChild("mails");
  await screen.findByText("Acara keluarga");
  fireEvent.press(screen.getByLabelText("Buat Surat"));
  await press("Kirim");
  await screen.findByText("Perihal surat harus diisi.");
  fireEvent.changeText(screen.getByLabelText("Perihal Surat"), "Acara keluarga");
  fireEvent.press(screen.getByLabelText("Tipe Ijin"));
  await press("Ijin");

  next("POST", "administration/mail", "lose");
  await press("Kirim");
  await waitFor(() => expect(db.letters).toHaveLength(2));
  await screen.findByDisplayValue("Acara keluarga");
  await press("Kirim");
  await waitFor(() => expect(screen.getAllByText("Acara keluarga")).toHaveLength(2));
  expect(db.letters).toHaveLength(2);
  expect(db.letters[0]).toMatchObject({
    extension: { student_name: "Hafidz Hakim", permit_type: "excuse" },
    attachment_file: { attachment_files: [] },
  });
});

test("what was changed after a lost reply is sent as well", async () => {
  showChild("mail_form");
  fireEvent.changeText(await screen.findByLabelText("Perihal Surat"), "Demam");
  next("POST", "administration/mail", "lose");
  await press("Kirim");
  await waitFor(() => expect(db.letters).toHaveLength(2));
  fireEvent.press(screen.getByLabelText("Tipe Ijin"));
  await press("Sakit");
  await press("Kirim");
  await waitFor(() => expect(db.letters[0]).toMatchObject({ regarding: "Demam", extension: { permit_type: "sick" } }));
});

test("whoever goes back half-way is asked before the letter is lost", async () => {
  showChild("mails");
  fireEvent.press(await screen.findByLabelText("Buat Surat"));
  fireEvent.changeText(await screen.findByLabelText("Perihal Surat"), "Demam");
  act(goBack);
  await press("Lanjut Mengisi");
  await gone("Lanjut Mengisi");
  await screen.findByDisplayValue("Demam");
});

test("the list ends with the chosen day", () => {
  const letters = ["2026-10-11", "2026-10-10 23:59:00", "2026-10-10", undefined].map((date, id) => ({ id, date }));
  expect(sentUntil(letters, "2026-10-10").map(({ id }) => id)).toEqual([1, 2, 3]);
});
