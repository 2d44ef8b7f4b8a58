import { useState } from "react";
import { DateField, type DateFieldProps } from "./DateField";
import { type FormFieldProps, useFormField } from "./useFormField";

interface DateFormInputProps extends DateFieldProps, FormFieldProps {
  value?: Date | string | null;
  /** Called with the chosen date. The field doesn't write the date into the form: that is up to the caller. */
  setValue: (date: Date) => void;
}

/** A date field whose caller keeps the date. */
export default function DateFormInput({ control, name, errors, value, setValue, ...props }: DateFormInputProps) {
  const { message } = useFormField({ control, name, label: props.label, errors }, { required: true }, "");
  const [picked, setPicked] = useState<Date>();
  return (
    <DateField
      {...props}
      value={value || picked}
      message={message}
      onPick={(date) => {
        setPicked(date);
        setValue(date);
      }}
    />
  );
}
