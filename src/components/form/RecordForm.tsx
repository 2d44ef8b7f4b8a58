import type { ReactElement } from "react";
import {
  type FieldErrors,
  type FieldValues,
  type Path,
  type UseFormReturn,
  useFormState,
  useWatch,
} from "react-hook-form";
import { FormDate } from "./FormDate";
import { RecordMoment, RecordText } from "./recordFields";
import TextFormInput from "./TextFormInput";
import type { FormFieldProps } from "./useFormField";

/** What ties a field to its place in the form. */
export interface BoundField extends FormFieldProps {
  name: string;
  label: string;
  errors: FieldErrors;
  required: boolean;
}
type Draw = (field: BoundField) => ReactElement;

const kinds = {
  text: (field) => <TextFormInput {...field} />,
  note: (field) => <TextFormInput {...field} numberOfLines={3} />,
  digits: (field) => <TextFormInput {...field} number />,
  amount: (field) => <TextFormInput {...field} number dotted prefix="  Rp  " />,
  date: (field) => <FormDate {...field} />,
  // The look of staff's records: bordered, with a star before each message.
  recordText: (field) => <RecordText {...field} />,
  recordNote: (field) => <RecordText {...field} lines={4} />,
  recordMoment: (field) => <RecordMoment {...field} />,
  recordDay: (field) => <RecordMoment {...field} mode="date" />,
} satisfies Record<string, Draw>;

export interface FormRow<Values extends FieldValues> {
  name: Path<Values>;
  label: string;
  /** One of the common kinds, or a function that draws the field, as in `(field) => <FormInput.Upload {...field} />`. */
  kind?: keyof typeof kinds | Draw;
  required?: boolean;
  /** A value in the words of the screen, for `partsOf`; without it the value itself. */
  says?: (value: unknown) => string;
  /** Whether the row is there at all; a hidden one isn't checked. */
  when?: (values: Values) => boolean;
}

interface RecordFormProps<Values extends FieldValues> {
  form: UseFormReturn<Values>;
  rows: FormRow<Values>[];
}

/** A form as a table of its rows. The screen keeps the form and its button. */
export function RecordForm<Values extends FieldValues>({ form, rows }: RecordFormProps<Values>) {
  const { errors } = useFormState({ control: form.control });
  return rows.map((row) => <Row key={row.name} form={form} row={row} errors={errors} />);
}

interface RowProps<Values extends FieldValues> {
  form: UseFormReturn<Values>;
  row: FormRow<Values>;
  errors: FieldErrors;
}

function Row<Values extends FieldValues>({ form: { control, getValues }, row, errors }: RowProps<Values>) {
  const { name, label, kind = "text", required = true, when } = row;
  useWatch({ control, disabled: !when }); // drawn anew with each change that may hide it
  if (when && !when(getValues())) return null;
  const draw: Draw = typeof kind === "function" ? kind : kinds[kind];
  return draw({ control, name, label, errors, required });
}
