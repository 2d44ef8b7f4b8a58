import { type Control, useController, useForm } from "react-hook-form";
import type { FormFieldProps } from "./useFormField";

/**
 * A form's value that the user doesn't type but chooses, such as a file or a point on the map. `bound` connects the
 * text field that shows the value with the form.
 */
export function useFormValue({ control, name, label = "" }: FormFieldProps) {
  const ownForm = useForm();
  const bound = { control: (control as Control | undefined) ?? ownForm.control, name: name ?? label };
  const { field } = useController(bound);
  return { bound, value: field.value as unknown, choose: field.onChange };
}
