import { FormInput } from "../../../components/form/FormInput";
import type { BoundField } from "../../../components/form/RecordForm";

interface Option {
  name: string;
  value: string;
}

/** A form row with these options, "value" to label. */
export const option =
  (options: Option[] | Record<string, string>, enableSearch = false) =>
  (field: BoundField) => (
    <FormInput.Option
      {...field}
      enableSearch={enableSearch}
      options={Array.isArray(options) ? options : Object.entries(options).map(([value, name]) => ({ value, name }))}
    />
  );

/** Values that the services send as numbers are chosen as texts. */
export const texts = <Values extends object>(values: Values): Values =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === "number" ? String(value) : (value ?? undefined),
    ]),
  ) as Values;
