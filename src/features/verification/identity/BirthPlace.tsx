import type { BoundField } from "../../../components/form/RecordForm";
import { ChoiceField } from "./ChoiceField";
import { Provinces } from "./Provinces";

/** Asks for the city in which somebody was born. */
export const BirthPlace = (field: BoundField) => (
  <ChoiceField {...field} title="Pilih Tempat Lahir">
    {(setCity, setProvinceModal) => <Provinces setCity={setCity} setProvinceModal={setProvinceModal} />}
  </ChoiceField>
);
