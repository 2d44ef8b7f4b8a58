import { cardAccount } from "../../backend/data/ledger";
import { merchants } from "../../backend/data/merchants";
import type { Call } from "../../src/core/request";
import { transferQuote } from "../../src/features/wallet/quote";
import type { TransferRecipient } from "../../src/features/wallet/records";
import { transferRequest } from "../../src/features/wallet/transfer/requests";

interface MoneyRequest {
  name: string;
  call: (pin: string) => Call;
  /** What the payer's savings have less afterwards. */
  cost: number;
}

const transfer = (
  name: string,
  [type, value]: string[],
  number: string,
  recipient: TransferRecipient,
): MoneyRequest => {
  const dest = { id: 1, name, type: type ?? "", value };
  const quote = transferQuote(dest, "100000");
  return {
    name,
    cost: quote.total,
    call: (pin) => transferRequest({ dest, number, recipient, note: "", quote, app_id: "" }, pin),
  };
};

/** Every request that moves a user's money. */
export const moneyRequests: MoneyRequest[] = [
  transfer("a transfer to a user", ["eva", "zamrudin"], "1010000002", { user_id: 2 }),
  transfer("a transfer to a shop", ["mpos", "zamrudin_pos"], "", merchants[0] ?? {}),
  transfer("a transfer to a pupil's card", ["dompa", "dompa"], "", {
    account_institution: "101",
    account_no: cardAccount(90),
  }),
  transfer("a transfer to a bank", ["banks", "bca"], "", {
    bank_account_number: "1234567890",
    bank_account_holder_name: "Yusuf Kurniawan",
  }),
];
