import { formatRp, rupiah } from "../../../helpers/money";
import type { Amount, ChannelList, PaymentChannel, PaymentKind } from "../records";

const withoutFee = { icon: null, channel: "orvane", fee: 0, fee_type: "fee", color: null, displayed: 1 };

/** The payment sheet's own methods, which no service lists. */
export const savingsMethod: PaymentChannel = {
  ...withoutFee,
  value: "tabungan",
  name: "Tabungan",
  channel_type: "tabungan",
};
const anyBankMethod: PaymentChannel = {
  ...withoutFee,
  value: "va",
  name: "Transfer Virtual Account",
  channel_type: "bank_va",
};

/** "banks_va" lists every bank, "bank_va" offers one choice for all of them. */
export type MethodKind = "tabungan" | "banks_va" | "bank_va" | "qris" | "ewallet" | "ewallet_apps" | "ewallet_qris";

const remarks: Record<PaymentKind, string> = {
  bank_va: "Transfer Virtual Account",
  ewallet: "E-Wallet",
  ewallet_apps: "E-Wallet",
  qris: "QR Code (QRIS) by GPN",
  ewallet_qris: "QR Code (QRIS) by GPN",
  tabungan: "Saldo Tabungan",
};

/** The name of a payment kind on receipts and bills. */
export const getPaymentRemark = (kind?: string): string =>
  kind && Object.hasOwn(remarks, kind) ? remarks[kind as PaymentKind] : "";

export const isCanPaymentWithQris = (total: Amount): boolean => Number(total) > 1500 && Number(total) < 5_000_000;

/**
 * Whether the method that the user has chosen still suits the bill: its total or the allowed kinds may have changed.
 */
export function suits({ value, channel_type }: PaymentChannel, kinds: readonly MethodKind[], total: Amount): boolean {
  if (channel_type === "qris" && !isCanPaymentWithQris(total)) return false;
  const kind = channel_type === "bank_va" && value !== "va" ? "banks_va" : channel_type;
  return !!kind && kinds.includes(kind);
}

export interface MethodRow {
  method: PaymentChannel;
  note?: string;
}

export interface MethodSection {
  id: "savings" | "bank" | "wallet";
  /** The method that the user chooses by a tap on the heading. If it is missing, the heading takes no taps. */
  method?: PaymentChannel;
  rows: MethodRow[];
}

const bankRow = (bank: PaymentChannel): MethodRow => ({
  method: { ...bank, channel_type: "bank_va" },
  note: rupiah(bank.fee) ? `Biaya transfer ${formatRp(bank.fee)}` : undefined,
});

const walletRow = (wallet: PaymentChannel): MethodRow =>
  wallet.value === "qris" || wallet.value === "gopay"
    ? {
        method: { ...wallet, channel_type: "qris" },
        note: "Minimum pambayaran adalah Rp1.500 \nMaksimum Pembayaran adalah Rp5.000.000",
      }
    : { method: { ...wallet, channel_type: "ewallet" } };

/** The methods that the picker offers for a bill. Until the list of channels has loaded, some sections have no rows. */
export function methodSections(
  kinds: readonly MethodKind[],
  { total, balance }: { total: Amount; balance: Amount },
  { wallets, banks }: ChannelList = {},
): MethodSection[] {
  const allows = (...some: MethodKind[]) => some.some((kind) => kinds.includes(kind));
  const sections: (MethodSection | false)[] = [
    allows("tabungan") && { id: "savings", rows: [{ method: savingsMethod, note: formatRp(balance) }] },
    allows("bank_va") && { id: "bank", method: anyBankMethod, rows: [] },
    allows("banks_va") &&
      !allows("bank_va") && { id: "bank", rows: (banks?.va ?? []).filter((bank) => !!bank).map(bankRow) },
    allows("qris", "ewallet", "ewallet_apps", "ewallet_qris") && {
      id: "wallet",
      rows: [...(wallets?.apps ?? []), wallets?.qris]
        .filter((wallet) => !!wallet)
        .map(walletRow)
        .filter(({ method }) => suits(method, kinds, total)),
    },
  ];
  return sections.filter((section) => section !== false);
}
