import { toMoney } from "../../../helpers/money";
import { withDashes } from "../../../helpers/text";
import type { Donation } from "../requests";

/**
 * The name of a donation in messages. It says whether others will read the donor's name, since a donation without a
 * reply can only be repeated as it was.
 */
export const giftName = ({ amount, anonymous, name }: Donation): string =>
  `Pembayaran donasi ${toMoney(amount)} ${anonymous ? "tanpa nama" : withDashes`atas nama ${name}`}`;
