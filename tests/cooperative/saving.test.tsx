import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { PIN } from "../../backend/data/accounts";
import { next } from "../../backend/faults";
import { memberWithPocket } from "../../backend/services/cooperative";
import { db } from "../../backend/state";
import { goBack } from "../../src/core/navigation";
import { cooperativeRoutes } from "../../src/features/cooperative/routes";
import { holdBack } from "../holdBack";
import { opened, press, showScreen } from "../showScreen";

afterEach(() => jest.restoreAllMocks());

test("a member who leaves a pocket during a deposit stays on the present page", async () => {
  showScreen(cooperativeRoutes, "0812 0000 0202");
  await press("Simpanan Berencana");
  await screen.findByText("+ Buat Simpanan");
  await press("Umroh");
  fireEvent.changeText(await screen.findByLabelText("Nominal Penambahan"), "25000");
  fireEvent.press(screen.getAllByText("Tambah").at(-1) ?? screen.root);
  fireEvent.changeText(await screen.findByLabelText("PIN"), PIN);
  const deliver = holdBack((_, address) => address.endsWith("/saving/deposit"));
  const before = db.ledger.length;
  await press("Lanjutkan");
  act(goBack);
  await deliver();
  await screen.findByText("Rp 25.000");
  screen.getByText("+ Buat Simpanan");
  expect(db.ledger).toHaveLength(before + 1);
});

test("a deposit into a pocket whose reply was lost shows in the pocket", async () => {
  showScreen({ ...cooperativeRoutes, ...opened("main") }, "0812 0000 0202");
  await press("Umroh");
  fireEvent.changeText(await screen.findByLabelText("Nominal Penambahan"), "25000");
  fireEvent.press(screen.getAllByText("Tambah").at(-1) ?? screen.root);
  fireEvent.changeText(await screen.findByLabelText("PIN"), PIN);
  next("POST", "/saving/deposit", "lose");
  await press("Lanjutkan");
  await screen.findByText(/^main/);
  act(goBack);
  fireEvent.changeText(await screen.findByLabelText("Nominal Penambahan"), "");
  await screen.findByText("Rp 25.000");
});

test("a pocket that was closed without an answer is empty", async () => {
  memberWithPocket();
  showScreen({ ...cooperativeRoutes, ...opened("main") }, "0812 0000 0201");
  await press("Umroh");
  await screen.findAllByText("Rp 50.000");
  await press("Hapus Simpanan");
  await press("Hapus");
  fireEvent.changeText(await screen.findByLabelText("PIN"), PIN);
  next("POST", "/saving/withdrawal", "lose");
  await press("Lanjutkan");
  await screen.findByText(/^main/);
  act(goBack);
  await waitFor(() => expect(screen.queryByText("Rp 50.000")).toBeNull());
});
