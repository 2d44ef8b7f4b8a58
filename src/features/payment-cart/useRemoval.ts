import { askDelete } from "../../core/askDelete";
import { showFailureSoon, showToast } from "../../core/messages";
import type { Call } from "../../core/request";
import { useSendOnce } from "../../core/useSendOnce";
import { useTask } from "../../core/useTask";
import { sameId } from "../../helpers/choice";
import { type CartLine, linesOf } from "./lines";
import type { CartEntry } from "./records";
import { deleteEntry, saveBills, saveInstallment, savePocketMoney } from "./requests";
import { GONE, usePaymentCart } from "./usePaymentCart";

/** Gives the request that removes something from this cart, or undefined if the cart doesn't hold it any more. */
type Removal = (cart: CartEntry[]) => Call | undefined;

export const withoutEntry =
  ({ trx_code }: CartEntry): Removal =>
  (cart) =>
    cart.some((one) => one.trx_code === trx_code) ? deleteEntry(trx_code) : undefined;

/**
 * The service has no request that removes a single line. Pocket money is removed by saving the amount 0, an instalment
 * by saving the same amount again, and a full bill by saving the entry's other full bills without it.
 */
export const withoutLine =
  ({ student_nis, school_id }: CartEntry, { kind, id }: CartLine): Removal =>
  (cart) => {
    // Each pupil has one entry. The codes don't tell the entries apart, since several may have no code yet.
    const entry = cart.find((one) => sameId(one.student_nis, student_nis) && sameId(one.school_id, school_id));
    const lines = entry ? linesOf(entry).filter((line) => line.kind === kind) : [];
    const line = lines.find((one) => one.id === id);
    if (!entry || !line) return undefined;
    const pupil = { nis: entry.student_nis, school_id: entry.school_id };
    if (kind === "bekal") return savePocketMoney(pupil, 0);
    if (kind === "installment") return saveInstallment(pupil, id, line.price);
    return saveBills(
      pupil,
      lines.filter((one) => one !== line).map((one) => one.id),
    );
  };

/** Asks the user, then removes something from the cart. Until the cart is read anew, nothing else can be removed. */
export function useRemoval() {
  const { reload } = usePaymentCart();
  const [send] = useSendOnce();
  const [run, removing] = useTask();

  const carryOut = async (removal: Removal) => {
    const cart = await reload();
    if (!cart) return;
    const call = removal(cart);
    if (!call) return showFailureSoon(GONE);
    let done = false;
    await send(call, () => {
      done = true;
    });
    const cartNow = await reload();
    if (!done) return;
    if (cartNow && removal(cartNow)) showFailureSoon("Tagihan gagal dihapus");
    else showToast("Tagihan berhasil dihapus", { delay: 500 });
  };

  const remove = (removal: Removal, then?: () => void) =>
    askDelete({
      title: "Kamu akan menghapus tagihan",
      message: "Ini akan menghapus tagihan yang anda simpan\nApakah anda yakin ?",
      onNo: then,
      onYes: () => run(() => carryOut(removal).finally(then)),
    });
  return [remove, removing] as const;
}
