import { useState } from "react";
import { DateField, type DateFieldProps } from "./DateField";
import { type FormFieldProps, useFormField } from "./useFormField";

interface DateFormInputProps extends DateFieldProps, FormFieldProps {
  value?: Date | string | null;
  /** Takes the chosen date; a caller whose form needs it writes it there itself. */
  setValue: (date: Date) => void;
}

/** A date field whose caller holds the date. Its wheel starts at the latest allowed one, or today. */
export default function DateFormInput({ control, name, errors, value, setValue, ...props }: DateFormInputProps) {
  const { message } = useFormField({ control, name, label: props.label, errors }, { required: true }, "");
  const [last, setLast] = useState<Date>();
  return (
    <DateField
      {...props}
      value={value || last}
      message={message}
      onPick={(date) => {
        setLast(date);
        setValue(date);
      }}
    />
  );
}
