import { isSet } from "../../../core/roles";
import type { TransferRecipient } from "../records";

/** Whether the recipient's bank hasn't answered yet. */
export const isPending = ({ status }: TransferRecipient): boolean =>
  status === "PENDING" || status === "WAITING_ON_BANK";

export const isFound = ({ status_savings, failure_reason }: TransferRecipient): boolean =>
  isSet(status_savings) || !failure_reason;

export const displayName = (recipient: TransferRecipient): string | undefined =>
  recipient.user_fullname || recipient.bank_account_holder_name || recipient.account_holder || recipient.name;

/** Says whom a number belongs to, for a screen reader. Empty as long as a bank hasn't answered. */
export const spokenAnswer = (rows: TransferRecipient[]): string =>
  rows.some(isPending) ? "" : rows.filter(isFound).map(displayName).join(", ") || "Akun tidak ditemukan.";

/** Whether money can be sent to this recipient. */
export const canReceive = (recipient: TransferRecipient): boolean =>
  !isPending(recipient) &&
  isFound(recipient) &&
  (recipient.status === "SUCCESS" || !!(recipient.user_id || recipient.app_id || recipient.nis));
