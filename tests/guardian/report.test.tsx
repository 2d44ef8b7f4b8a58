import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { periods } from "../../backend/data/periods";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { refresh } from "../../src/core/queries";
import { formatDate, formatDateTime } from "../../src/helpers/dates";
import { gone, insist, press } from "../showScreen";
import { zaki } from "../student-card/showStudents";
import { showChild } from "./showChild";

const remark = () => db.scores.remarks[0];
const answer = async (text: string) =>
  fireEvent.changeText(await screen.findByLabelText("Tanggapan Orang Tua/Wali"), text);

test("sections that didn't load offer another try, and don't say that there is no data", async () => {
  next("POST", "cumulative/monthly/guardian/list", "break");
  next("GET", "course/student/report", "break");
  showChild("santri_nilai");
  await screen.findByText("Keaktifan Kelas");
  await waitFor(() => expect(screen.getAllByText("Coba Lagi")).toHaveLength(2));
  expect(screen.queryByText("Belum ada data.")).toBeNull();
  expect(screen.queryByText("0 hari")).toBeNull();
  await press("Coba Lagi");
  await screen.findByText("Umum");
  await screen.findAllByText("0 hari");
  next("POST", "cumulative/monthly/guardian/list", "refuse");
  act(() => refresh("student_report"));
  await screen.findByText("Permintaan ditolak.");
  screen.getByText("Umum");
});

test("sections say that there is no data if the service refuses for lack of data", async () => {
  const notFound = "Data tidak ditemukan.";
  next("GET", "course/student/report", "refuse", notFound);
  for (const of of ["cumulative/monthly/guardian/list", "lks/guardian/monthly", "activeness_daily/guardian/monthly"])
    next("POST", of, "refuse", notFound);
  showChild("santri_nilai");
  await waitFor(() => expect(screen.getAllByText(/^(Belum ada data\.|0 hari)$/)).toHaveLength(6));
  expect(screen.queryByText("Coba Lagi")).toBeNull();
});

test("another period shows its own results, and the chosen month comes back with its period", async () => {
  showChild("santri_nilai");
  await screen.findByText("Umum");
  fireEvent.press(screen.getByLabelText(/^Periode, /));
  await press(new RegExp(formatDate(periods()[1]?.date_end, true)));
  await gone("Umum");
  // The chosen month lies outside this period, so the field names no month.
  screen.getByLabelText("Bulan");
  fireEvent.press(screen.getByLabelText(/^Periode, /));
  await press(new RegExp(formatDate(periods()[0]?.date_end, true)));
  await screen.findByText("Umum");
  screen.getByLabelText(`Bulan, ${formatDateTime(new Date(), "MMMM YYYY")}`);
});

test("an answer to the homeroom teacher stays in its field when the service refuses it", async () => {
  showChild("santri_nilai");
  await press("Beri Tanggapan");
  next("POST", "feedback/create", "refuse", "Tanggapan terlalu panjang.");
  await answer("Terima kasih.");
  await press("Kirim");
  await screen.findByText("Tanggapan terlalu panjang.");
  await screen.findByDisplayValue("Terima kasih.");
  await press("Kirim");
  await screen.findByText("Ubah Tanggapan");
  expect(remark()).toMatchObject({ feedbacks: "Terima kasih.", guardian_name: "Siti Rahmawati" });
  await press("Ubah Tanggapan");
  await press("Hapus Tanggapan");
  await press("Beri Tanggapan");
  await screen.findByText("Hapus Tanggapan");
  expect(screen.queryByDisplayValue("Terima kasih.")).toBeNull();
  expect(remark()?.feedbacks).toBe("");
});

test("an answer that is corrected after a lost reply isn't overwritten when the report reloads", async () => {
  showChild("santri_nilai");
  await press("Beri Tanggapan");
  next("POST", "feedback/create", "lose");
  await answer("Terima kasi.");
  await press("Kirim");
  await screen.findByText(/gangguan/);
  await answer("Terima kasih.");
  act(() => refresh("student_remarks"));
  await screen.findByText("Ubah Tanggapan");
  await press("Kirim");
  await waitFor(() => expect(remark()?.feedbacks).toBe("Terima kasih."));
});

test("nobody replaces or deletes the other parent's new answer without having read it", async () => {
  const fathers = { feedbacks: "Sudah saya bicarakan dengan Hafidz.", guardian_name: "Hakim" };
  Object.assign(remark() ?? {}, { feedbacks: "Baik." });
  showChild("santri_nilai");
  await press("Ubah Tanggapan");
  Object.assign(remark() ?? {}, fathers);
  next("GET", "evaluation/remarks", "break");
  await answer("Terima kasih.");
  await press("Kirim");
  await screen.findByText(/gangguan/);
  await press("Kirim");
  await screen.findByText(/Sudah saya bicarakan/);
  await press("Kembali");
  await gone("Ganti");
  await screen.findByDisplayValue("Terima kasih.");
  await press("Hapus Tanggapan");
  await screen.findByText(/Hapus tanggapan ini/);
  expect(remark()).toMatchObject(fathers);
  await insist("Hapus");
  await gone("Kirim");
  expect(remark()?.feedbacks).toBe("");
});

test.each(["refuse", "break"] as const)("a remark that the service %ps", async (fault) => {
  next("GET", "evaluation/remarks", fault);
  showChild("santri_nilai");
  await screen.findByText("Umum");
  if (fault === "refuse") expect(screen.queryByText("Coba Lagi")).toBeNull();
  else await press("Coba Lagi");
  await waitFor(() => expect(!!screen.queryByText("Beri Tanggapan")).toBe(fault === "break"));
});

test("nobody reads the results of other people's children", async () => {
  showChild("santri_nilai", zaki);
  await waitFor(() => expect(screen.getAllByText("Anda tidak terdaftar sebagai wali santri ini.")).toHaveLength(4));
  expect(screen.queryByText("Umum")).toBeNull();
});
