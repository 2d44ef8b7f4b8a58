import type { ComponentProps } from "react";
import { FormInput } from "../../../components/form/FormInput";
import type { BoundField } from "../../../components/form/RecordForm";
import { TextPlaceholder } from "../../../components/look/TextPlaceholder";
import { Loaded } from "../../../components/page/Loaded";

interface Option {
  name: string;
  value: string;
}

const nothing = <TextPlaceholder text="Tidak Ada Data" />;

/** For options that come from a service: a spinner while they load and, after a failure, a button to try again. */
export const whenLoaded = (read: ComponentProps<typeof Loaded>["read"]) => <Loaded read={read}>{() => nothing}</Loaded>;

/**
 * Makes a form's row a choice of options. A record has their values as its keys, and their names as its values.
 * `whenEmpty` is shown if there are none.
 */
export function option(given: Option[] | Record<string, string>, enableSearch = false, whenEmpty = nothing) {
  const options = Array.isArray(given) ? given : Object.entries(given).map(([value, name]) => ({ value, name }));
  return {
    kind: (field: BoundField) => (
      <FormInput.Option {...field} enableSearch={enableSearch} options={options} whenEmpty={whenEmpty} />
    ),
    says: (chosen: unknown) => options.find(({ value }) => value === String(chosen))?.name ?? "-",
  };
}

/** The services send some values as numbers, but a choice of the form compares them as texts. */
export const texts = <Values extends object>(values: Values): Values =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === "number" ? String(value) : (value ?? undefined),
    ]),
  ) as Values;
