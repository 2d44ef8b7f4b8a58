import { rupiah } from "../../../helpers/money";
import { defaultPockets, type SavingPocket } from "../pockets";
import type { CoopSavingProduct, MemberSaving } from "../records";

/**
 * The pockets that the service holds or, without any, what the cooperative offers; behind them those that were only named
 * on this phone so far.
 */
export function pocketsOf(held: MemberSaving[], products: CoopSavingProduct[], local: SavingPocket[]): SavingPocket[] {
  const own = held.map(({ saving_name, saving_code, saving_description, ending_balance }) => ({
    name: saving_name,
    code: saving_code,
    desc: saving_description,
    value: rupiah(ending_balance),
  }));
  const offered = products.map(({ business_type, business_unit }) => ({
    name: business_type,
    code: "",
    desc: business_unit,
    value: 0,
  }));
  const known = [own, offered].find(({ length }) => length) ?? defaultPockets();
  const isNew = ({ code, name }: SavingPocket) => code === undefined && !known.some((pocket) => pocket.name === name);
  return [...known, ...local.filter(isNew)];
}
