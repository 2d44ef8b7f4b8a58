import { FormInput } from "../../../components/form/FormInput";
import type { BoundField } from "../../../components/form/RecordForm";

interface Option {
  name: string;
  value: string;
}

/** What makes a form row a choice of these, "value" to label. */
export function option(given: Option[] | Record<string, string>, enableSearch = false) {
  const options = Array.isArray(given) ? given : Object.entries(given).map(([value, name]) => ({ value, name }));
  return {
    kind: (field: BoundField) => <FormInput.Option {...field} enableSearch={enableSearch} options={options} />,
    says: (chosen: unknown) => options.find(({ value }) => value === String(chosen))?.name ?? "-",
  };
}

/** Values that the services send as numbers are chosen as texts. */
export const texts = <Values extends object>(values: Values): Values =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === "number" ? String(value) : (value ?? undefined),
    ]),
  ) as Values;
