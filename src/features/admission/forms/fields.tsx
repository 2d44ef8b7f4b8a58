import type { ComponentProps } from "react";
import { FormInput } from "../../../components/form/FormInput";
import type { BoundField } from "../../../components/form/RecordForm";
import { TextPlaceholder } from "../../../components/look/TextPlaceholder";

interface Option {
  name: string;
  value: string;
}

type ListProps = Pick<ComponentProps<typeof FormInput.Option>, "enableSearch" | "read" | "whenEmpty">;

const nothing = <TextPlaceholder text="Tidak Ada Data" />;

/** Makes a form's row a choice of options. A record has their values as its keys, and their names as its values. */
export function option(given: Option[] | Record<string, string>, more: ListProps = {}) {
  const options = Array.isArray(given) ? given : Object.entries(given).map(([value, name]) => ({ value, name }));
  return {
    kind: (field: BoundField) => <FormInput.Option whenEmpty={nothing} {...more} {...field} options={options} />,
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
