import { useState } from "react";
import { noonOf } from "../../helpers/dates";
import { DateSheet } from "./DateSheet";
import type { DateMode } from "./DateWheel";
import { within } from "./wheelRows";

interface DatePickerProps {
  /** The caller opens and closes the card. */
  show?: boolean;
  /** Where the wheel starts. */
  datet?: Date;
  mode?: DateMode;
  onSubmit: (date: Date) => void;
  onCancel?: () => void;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Has no effect. */
  KYC?: boolean;
}

/** A date and time wheel on a card; opened again, it stands where it was left. */
export function DatePicker({ show = false, datet, mode = "datetime", onSubmit, KYC: _, ...props }: DatePickerProps) {
  const [turned, setTurned] = useState(datet);
  const date = turned ?? new Date();
  const submit = () => {
    const chosen = within(date, props.minimumDate, props.maximumDate);
    onSubmit(mode === "date" ? noonOf(chosen) : chosen);
  };
  return (
    <DateSheet
      visible={show}
      value={date}
      onChange={setTurned}
      mode={mode}
      cancelLabel="Kembali"
      onSubmit={submit}
      color="green"
      {...props}
    />
  );
}
