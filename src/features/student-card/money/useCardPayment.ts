import { useState } from "react";
import { showToast } from "../../../core/messages";
import { navigate } from "../../../core/navigation";
import { isOne } from "../../../core/roles";
import { useUser } from "../../../core/user";
import { toMoney } from "../../../helpers/money";
import { firstRefusal } from "../../../helpers/validation";
import type { StudentAccount } from "../../students";
import { pay, showInputPin } from "../../wallet";
import type { CardMovement } from "./movements";

/** Asks for the PIN, moves the money and tells the user that it worked. If the user can't pay, it says why instead. */
export function useCardPayment(santri: StudentAccount, movement: CardMovement, unknown?: () => void) {
  const { user, isApproved } = useUser();
  const [isLoading, setLoading] = useState(false);

  const start = (amount: number) => {
    const refusal = firstRefusal([
      [user?.account_status !== "active", "Akun Anda tidak aktif. Silahkan hubungi admin."],
      [!isApproved, "Silahkan Verifikasi Diri terlebih dahulu."],
    ]);
    if (refusal) return showToast(refusal);
    if (!isOne(user?.account_pin)) return navigate("Buat PIN");
    if (!(amount >= movement.minimum)) return showToast(movement.tooLittle);
    showInputPin(
      async (pin, callback) => {
        setLoading(true);
        const name = `${movement.label} ${toMoney(amount)}\n${santri.account_holder}`;
        const show = () => navigate("Sukses", { text: movement.done });
        await pay(movement.call(santri, amount, pin), { name, show, unknown }, callback);
        setLoading(false);
      },
      { notFromSavings: movement.fromCard },
    );
  };
  return [start, isLoading] as const;
}
