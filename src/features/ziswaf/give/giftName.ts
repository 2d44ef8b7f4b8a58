import { toMoney } from "../../../helpers/money";
import { line } from "../../../helpers/text";
import type { Donation } from "../requests";

/**
 * What messages call a gift. It tells whether others will read the donor's name: a gift without an answer can only be
 * repeated as it was.
 */
export const giftName = ({ amount, anonymous, name }: Donation): string =>
  `Pembayaran donasi ${toMoney(amount)} ${anonymous ? "tanpa nama" : line`atas nama ${name}`}`;
