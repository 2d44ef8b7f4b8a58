import { type Control, type FieldError, type FieldErrors, get, useController, useForm } from "react-hook-form";

/** A form of any shape; the library's own type takes those of one shape only. */
export type AnyControl = Pick<Control, "_names">;

export interface FormFieldProps {
  /** The form that holds the value; a field without one holds it by itself. */
  control?: AnyControl;
  /** The value's key in the form; the label without one. */
  name?: string;
  label?: string;
  /** The form's errors; without them the field shows none. */
  errors?: FieldErrors;
}

export interface Rules {
  required?: boolean;
  minLength?: number;
  maxLength?: number;
  pattern?: RegExp;
}

/** Binds a field to a form; `message` is the form's verdict in words. */
export function useFormField(
  { control, name, label = "", errors }: FormFieldProps,
  rules: Rules,
  defaultValue?: unknown,
) {
  const own = useForm();
  // A field that nobody names holds its text all the same.
  const key = (name ?? label) || "value";
  const form = (control as Control | undefined) ?? own.control;
  const { field } = useController({ control: form, name: key, rules, defaultValue });
  const error: FieldError | undefined = get(errors, key);
  return { ...field, message: fieldMessage(label, error, rules) };
}

function fieldMessage(label: string, error: FieldError | undefined, rules: Rules): string | undefined {
  if (!error) return undefined;
  if (error.type === "minLength") return `${label} minimal berisi ${rules.minLength} karakter.`;
  if (error.type === "maxLength") return `${label} maksimal berisi ${rules.maxLength} karakter.`;
  return `${label} harus diisi.`;
}
