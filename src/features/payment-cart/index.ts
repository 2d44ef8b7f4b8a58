export { billOf } from "./bill";
export { getBill } from "./lines";
export { PembayaranVA } from "./PembayaranVA";
export type { CartEntry } from "./records";
export { type Pupil, saveBills, saveInstallment, savePocketMoney } from "./requests";
export { usePaymentCart } from "./usePaymentCart";
