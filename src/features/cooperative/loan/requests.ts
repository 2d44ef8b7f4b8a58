import type { PageData } from "../../../core/records";
import type { Call } from "../../../core/request";
import type { ChannelList } from "../../wallet";
import type {
  Goods,
  LoanMerchant,
  LoanPaymentOrder,
  LoanRecord,
  LoanRepayment,
  LoanSettings,
  ProductCategory,
} from "./records";

const endpoint = "endpoint";

/** Names of the reads that are out of date after any change of a loan. */
export const LOAN_READS = ["koperasi_status", "loan_inquiry", "loan_waiting", "loan_pinjaman", "loan_riwayat"];

const lists = {
  loan_pinjaman: { status: "approved", is_paid: 0 },
  loan_waiting: { status: "waiting" },
  loan_riwayat: { is_paid: 1 },
};

export const loanList = (name: keyof typeof lists, member_cif?: string): Call<PageData<LoanRecord>> => ({
  name,
  endpoint,
  url: "loan/member/list",
  params: { member_cif, ...lists[name] },
});

export const accountQuality = (): Call<{ label?: string } | null> => ({
  name: "loan_account_quality",
  optional: true,
  endpoint,
  url: "loan/account/quality",
});

export const loanSettings = (): Call<LoanSettings> => ({
  name: "loan_setting",
  endpoint,
  url: "loan/products/settings",
});

interface CashLoan {
  loan_tenure_id?: number;
  amount: number;
  reason: string;
}

export const applyForCash = (body: CashLoan, pin: string): Call => ({
  name: "loan_cashout",
  endpoint,
  url: "loan/account/cashout/submission",
  method: "post",
  body: { ...body, pin },
});

export const loanMerchants = (): Call<PageData<LoanMerchant>> => ({
  name: "merchants",
  endpoint,
  url: "loan/merchant/list",
});

export const productCategories = (): Call<ProductCategory[]> => ({
  name: "product_categories",
  endpoint,
  url: "loan/product/categories",
  params: { level: 1 },
});

interface Purchase extends Omit<CashLoan, "amount"> {
  merchant_id: number;
  product: Goods;
  /** The price in digits. */
  amount: string;
}

export const applyForPurchase = (body: Purchase, pin: string): Call => ({
  name: "loan_purchase",
  endpoint,
  url: "loan/account/purchase/submission",
  method: "post",
  body: { ...body, pin },
});

interface Delivery {
  trx_code: string;
  selfpickup: boolean;
  receiver_name: string;
  receiver_phone: string;
  address: string;
  zipcode: string;
}

export const setDelivery = (body: Delivery, pin: string): Call => ({
  name: "loan_delivery",
  endpoint,
  url: "loan/account/purchase/set_delivery",
  method: "post",
  body: { ...body, pin },
});

export const loanDetail = (id: number, member_id: number): Call<LoanRecord> => ({
  name: "loan_detail",
  endpoint,
  url: "loan/member/details",
  params: { id, member_id },
});

/** The bills of one loan. The service wants a POST for them. */
export const loanBills = (id: number, member_id: number, trx_code = ""): Call<PageData<LoanRepayment>> => ({
  name: "loan_payment_histories",
  endpoint,
  url: "loan/account/payment/history",
  method: "post",
  params: { pagination: false, id, member_id, trx_code },
});

/** The bills that are due. The service wants a POST for them. */
export const dueBills = (): Call<LoanRepayment[]> => ({
  name: "loan_inquiry",
  endpoint,
  url: "loan/account/payment/inquiry",
  method: "post",
});

/** All bills of a member, or of one of their loans. */
export const billHistory = (member_id: number, trx_code = ""): Call<PageData<LoanRepayment>> => ({
  name: "loan_payment_histories",
  endpoint,
  url: "loan/account/payment/history",
  method: "post",
  params: { member_id, trx_code },
});

export const loanChannels = (): Call<ChannelList> => ({
  name: "loan_payment_method",
  endpoint,
  url: "source_of_fund",
});

interface PaymentWay {
  repayment_ids: LoanRepayment["id"][];
  channel: "va" | "qris";
  channel_bank: string;
  channel_bank_logo?: string | null;
}

export const orderPayment = (body: PaymentWay): Call<LoanPaymentOrder> => ({
  name: "loan_payment",
  endpoint,
  url: "loan/account/payment",
  method: "post",
  body,
});
