import { useState } from "react";
import { noonOf } from "../../helpers/dates";
import { DateSheet } from "./DateSheet";
import type { DateMode } from "./DateWheel";
import { within } from "./wheelRows";

interface DatePickerProps {
  /** The caller opens and closes the card. */
  show?: boolean;
  /** The date that the wheel shows at first. By default it is now. */
  datet?: Date;
  mode?: DateMode;
  onSubmit: (date: Date) => void;
  onCancel?: () => void;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Has no effect. */
  KYC?: boolean;
}

/** A card with a date and time wheel. When it opens again, the wheel still shows the date that it showed last. */
export function DatePicker({ show = false, datet, mode = "datetime", onSubmit, KYC: _, ...props }: DatePickerProps) {
  const [wheelDate, setWheelDate] = useState(datet);
  const date = wheelDate ?? new Date();
  const submit = () => {
    const chosen = within(date, props.minimumDate, props.maximumDate);
    onSubmit(mode === "date" ? noonOf(chosen) : chosen);
  };
  return (
    <DateSheet
      visible={show}
      value={date}
      onChange={setWheelDate}
      mode={mode}
      cancelLabel="Kembali"
      onSubmit={submit}
      color="green"
      {...props}
    />
  );
}
