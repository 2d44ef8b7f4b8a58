import { type Control, useController, useForm } from "react-hook-form";
import type { FormFieldProps } from "./useFormField";

/** A form's value that is chosen elsewhere. `bound` ties the text field that shows it to the same value. */
export function useFormValue({ control, name, label = "" }: FormFieldProps) {
  const own = useForm();
  const bound = { control: (control as Control | undefined) ?? own.control, name: name ?? label };
  const { field } = useController(bound);
  return { bound, value: field.value as unknown, choose: field.onChange };
}
