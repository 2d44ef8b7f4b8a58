import { useList } from "../../../core/queries";
import { useUser } from "../../../core/user";
import { rupiah } from "../../../helpers/money";
import type { SavingPocket } from "../pockets";
import { memberSavings } from "../requests";

export interface OpenedPocket extends Partial<SavingPocket> {
  /** What the savings account holds. */
  valueSukarela?: number | string;
  member_id?: number;
}

/** An opened pocket as it is now: money may have moved although no answer came. */
export function usePocket({ name = "Simpanan", code, value = 0, valueSukarela, member_id = 0 }: OpenedPocket) {
  const { user } = useUser();
  const { data } = useList({
    ...memberSavings(member_id),
    enabled: !!member_id,
    loginedOnly: true,
    showError: false,
  });
  const held = data?.find(({ saving_code, saving_name }) => (code ? saving_code === code : saving_name === name));
  return {
    name,
    member_id,
    code: held?.saving_code ?? code,
    // One that isn't in the list has been closed, or never had anything in it.
    value: data ? rupiah(held?.ending_balance) : value,
    balance: user?.eva_balance ?? valueSukarela,
  };
}
