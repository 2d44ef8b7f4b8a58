import { balanceOf, cardAccount, FEES, OUTSIDE } from "../../backend/data/ledger";
import { db } from "../../backend/state";
import { Request } from "../../src/core/request";
import { saveBills, savePocketMoney } from "../../src/features/payment-cart";
import { checkOut } from "../../src/features/payment-cart/requests";
import { paidBills } from "../../src/features/student-card/bills/requests";
import { signIn } from "../showScreen";

const zaki = { nis: "20260090", school_id: 2 };
const [syahriah, dompa] = [901, 902];

test("what is paid outside the application is paid once, and all of it arrives", async () => {
  signIn("0812 0000 0201");
  const before = balanceOf(db.ledger, cardAccount(90));
  await Request(saveBills(zaki, [syahriah, dompa]));
  await Request(savePocketMoney(zaki, 20_000));
  const trx_code = db.carts[0]?.trx_code ?? "";
  const entry = await Request(checkOut({ trx_code, channel_type: "ewallet", bank_code: "dana" }));
  const pays = () => fetch(entry?.channel_bank?.dana?.checkout_url ?? "", { method: "POST" });
  expect([(await pays()).status, (await pays()).status]).toEqual([200, 400]);

  expect(db.carts).toEqual([]);
  expect((await Request(paidBills(zaki)))?.bill_items?.map(({ id }) => id)).toEqual(
    expect.arrayContaining([syahriah, dompa]),
  );
  expect(balanceOf(db.ledger, cardAccount(90))).toBe(before + 120_000);
  const holders = new Set([OUTSIDE, FEES, ...db.ledger.flatMap(({ from, to }) => [from, to])]);
  expect([...holders].reduce((sum, holder) => sum + balanceOf(db.ledger, holder), 0)).toBe(0);
});
