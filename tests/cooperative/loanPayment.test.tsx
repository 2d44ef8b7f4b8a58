import { db } from "../../backend/state";
import { loanRoutes } from "../../src/features/cooperative/loan/routes";
import { readCode } from "../readCode";
import { press, showScreen } from "../showScreen";

test("the code by which a bill is paid can be read", async () => {
  const data = db.loanBills.filter(({ payment_date }) => !payment_date);
  const { loan_payment_method, ...others } = loanRoutes;
  showScreen({ loan_payment_method: { ...loan_payment_method, initialParams: { data } }, ...others }, "0812 0000 0202");
  await press("QRIS");
  expect(await readCode("Kode QR")).toEqual(["QRCode QRIS-PINJAMAN-4004"]);
});
