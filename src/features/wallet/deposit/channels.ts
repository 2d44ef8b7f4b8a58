import type { AccordionSection } from "../../../components/look/Accordion";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { isOne } from "../../../core/roles";
import { formatRp } from "../../../helpers/money";
import type { ChannelList, PaymentChannel } from "../records";

const QRIS = "users/eva/cashin/ewallet/qris";
const hasQr = ({ value }: PaymentChannel) => value === "qris" || value === "gopay";

/**
 * A transfer that the user makes at their bank, and then reports in the application. An institution offers such
 * transfers if it has an account for them, and the code that users write into the remark.
 */
const manual: PaymentChannel = {
  value: "bca",
  name: "BCA (Bank Central Asia)",
  channel: "manual",
  displayed: BRANCH_APP_DATA.xendit_bca && BRANCH_APP_DATA.xendit_prefix ? 1 : 0,
};

interface Section {
  title: string;
  rows: (list: ChannelList) => (PaymentChannel | undefined)[] | undefined;
  type?: string;
  link?: string;
  /** The section also has channels that are paid by a QR code. Their path is `QRIS` in place of `link`. */
  withQr?: boolean;
}

const sections: Section[] = [
  { title: "Tunai", rows: ({ cash }) => [cash && { ...cash, displayed: 1 }] },
  {
    title: "E-Wallet",
    rows: ({ wallets }) => [...(wallets?.apps ?? []), wallets?.qris],
    type: "ewallet",
    link: "users/eva/cashin/ewallet/apps",
    withQr: true,
  },
  {
    title: "Outlet",
    rows: ({ banks }) => banks?.retail_outlet,
    type: "outlet",
    link: "users/eva/cashin/retail_outlet",
  },
  {
    title: "Bank (VA)",
    rows: ({ banks, wallets }) => [...(banks?.va ?? []), wallets?.qris],
    type: "va",
    link: "users/eva/cashin/bank/va",
    withQr: true,
  },
  { title: "Bank (Manual Transfer)", rows: () => [manual], type: "bank_manual" },
];

/** The channels in sections. Each gets its section's `type`, and in `link` the path of its requests. */
export const channelSections = (list: ChannelList): AccordionSection<PaymentChannel>[] =>
  sections
    .map(({ title, rows, type, link, withQr }) => ({
      key: title,
      title,
      rows: (rows(list) ?? [])
        .filter((row): row is PaymentChannel => !!row && isOne(row.displayed))
        .map((row) => (type ? { ...row, type, link: withQr && hasQr(row) ? QRIS : link } : row)),
    }))
    .filter(({ rows }) => rows.length > 0);

/** Names a channel's fee. Gives nothing if there is none. */
export function feeLine({ fee, fee_type }: PaymentChannel): string | undefined {
  if (!Number(fee)) return undefined;
  return `Biaya Bank: ${fee_type === "fee" ? formatRp(fee) : `${Number(fee)}%`}`;
}
