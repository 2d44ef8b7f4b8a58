import { DateField, type DateFieldProps } from "./DateField";
import { type FormFieldProps, useFormField } from "./useFormField";

/** A form's field for a date. */
export function FormDate({
  control,
  name,
  errors,
  required = true,
  ...props
}: FormFieldProps & DateFieldProps & { required?: boolean }) {
  const field = useFormField({ control, name, label: props.label, errors }, { required });
  return <DateField {...props} value={field.value} onPick={field.onChange} message={field.message} />;
}
