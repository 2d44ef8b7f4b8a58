import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { cardAccount, OUTSIDE, record } from "../../backend/data/ledger";
import { next } from "../../backend/faults";
import { db } from "../../backend/state";
import { goBack, navigate } from "../../src/core/navigation";
import { press } from "../showScreen";
import { hafidz, hana, showStudents, zaki } from "./showStudents";

const showMutations = (student_id: number | string) => showStudents("Mutasi Santri", { params: { student_id } });
const buys = (student: number, times: number) => {
  for (let time = 1; time <= times; time++)
    record(db.ledger, { from: cardAccount(student), to: OUTSIDE, amount: time * 1000, remarks: `Kantin ${time}` });
};

test("each page shows five movements with their total, and a tap shows a whole remark", async () => {
  buys(hafidz, 7);
  showMutations(String(hafidz));
  await screen.findByText("Halaman 1/2");
  screen.getByText("Rp 25.000");
  fireEvent.press(screen.getByRole("button", { name: "Halaman berikutnya" }));
  await press("Kantin 2");
  await waitFor(() => expect(screen.getAllByText("Kantin 2")).toHaveLength(2));
  screen.getByText("Rp 3.000");
});

test("another child's movements begin at their own first page", async () => {
  buys(hafidz, 7);
  buys(hana, 6);
  showMutations(hafidz);
  await screen.findByText("Halaman 1/2");
  fireEvent.press(screen.getByRole("button", { name: "Halaman berikutnya" }));
  await screen.findByText("Kantin 1");
  act(() => navigate("Mutasi Santri", { student_id: hana }));
  await screen.findByText("Halaman 1/2");
  await screen.findByText("Kantin 6");
});

test("a limit that didn't load can be loaded again, and doesn't count as missing", async () => {
  next("POST", "students/total_limit_debit", "break");
  showMutations(hafidz);
  await screen.findByText("Limit tidak dapat dimuat.");
  expect(screen.queryByText("Tetapkan")).toBeNull();
  await press("Coba Lagi");
  await press("Tetapkan");
  await press("Simpan");
  await screen.findByText("Rp 0/hari");
  expect(db.limits.get(hafidz)).toEqual({ type: "daily", amount: 0 });
});

test("a limit whose reply was lost shows on the next visit", async () => {
  showMutations(hafidz);
  next("PATCH", "students/balance/limit", "lose");
  await press("Tetapkan");
  await press("Simpan");
  await waitFor(() => expect(db.limits.size).toBe(1));
  act(goBack);
  await screen.findByText("Rp 0/hari");
});

test("nobody reads the card of somebody else's child", async () => {
  buys(zaki, 2);
  showMutations(zaki);
  expect(await screen.findAllByText("Anda tidak terdaftar sebagai wali santri ini.")).not.toHaveLength(0);
  for (const words of ["Kantin 1", "Belum ada mutasi.", "Belum ada limit pemakaian.", "Tetapkan"])
    expect(screen.queryByText(words)).toBeNull();
});
