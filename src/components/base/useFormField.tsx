import { type Control, type FieldErrors, get, useController, useForm } from "react-hook-form";

export interface FormFieldProps {
  /** The form that holds the value; a field without one holds it by itself. */
  // biome-ignore lint/suspicious/noExplicitAny: a form of any shape takes these fields
  control?: Control<any>;
  /** The value's key in the form; the label without one. */
  name?: string;
  label?: string;
  /** The form's errors. Without them the field shows its own. */
  errors?: FieldErrors;
}

export interface Rules {
  required?: boolean;
  minLength?: number;
  maxLength?: number;
}

/** Binds a field to a form; `message` is the form's verdict in words. */
export function useFormField(
  { control, name, label = "", errors }: FormFieldProps,
  rules: Rules,
  defaultValue?: unknown,
) {
  const own = useForm();
  const key = name ?? label;
  const { field, fieldState } = useController({ control: control ?? own.control, name: key, rules, defaultValue });
  const error = errors ? get(errors, key) : fieldState.error;
  return { ...field, message: fieldMessage(label, error, rules) };
}

export function fieldMessage(label: string, error: { type?: unknown } | undefined, rules: Rules): string | undefined {
  if (!error) return undefined;
  if (error.type === "minLength") return `${label} minimal berisi ${rules.minLength} karakter.`;
  if (error.type === "maxLength") return `${label} maksimal berisi ${rules.maxLength} karakter.`;
  return `${label} harus diisi.`;
}
