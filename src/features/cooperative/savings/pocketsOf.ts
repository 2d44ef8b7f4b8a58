import { rupiah } from "../../../helpers/money";
import { defaultPockets, type SavingPocket } from "../pockets";
import type { CoopSavingProduct, MemberSaving } from "../records";

/**
 * A member's pockets: those that the service holds or, if there are none, those that the cooperative offers. After them
 * come pockets that only this phone knows, since nothing has been paid into them yet.
 */
export function pocketsOf(
  savings: MemberSaving[],
  products: CoopSavingProduct[],
  local: SavingPocket[],
): SavingPocket[] {
  const saved = savings.map(({ saving_name, saving_code, saving_description, ending_balance }) => ({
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
  const known = [saved, offered].find(({ length }) => length) ?? defaultPockets();
  const isNew = ({ code, name }: SavingPocket) => code === undefined && !known.some((pocket) => pocket.name === name);
  return [...known, ...local.filter(isNew)];
}
