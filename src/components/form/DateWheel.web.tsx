import { formatDateTime, readDateTime } from "../../helpers/dates";
import type { DateMode, DateWheelProps } from "./DateWheel";
import { within } from "./wheelRows";

const kinds: Record<DateMode, { type: string; pattern: string; label: string }> = {
  date: { type: "date", pattern: "YYYY-MM-DD", label: "Tanggal" },
  time: { type: "time", pattern: "HH:mm", label: "Waktu" },
  datetime: { type: "datetime-local", pattern: "YYYY-MM-DDTHH:mm", label: "Tanggal dan waktu" },
};

/** The browser's own date field, in place of the wheel. */
export function DateWheel({ value, onChange, mode, minimumDate, maximumDate }: DateWheelProps) {
  const { type, pattern, label } = kinds[mode];
  const written = (date?: Date) => (date ? formatDateTime(date, pattern) : undefined);
  const shown = written(within(value, minimumDate, maximumDate));
  const bounds = mode === "time" ? undefined : { min: written(minimumDate), max: written(maximumDate) };

  // A date that is only half typed can be a date, too, such as one in the year 20. So only dates inside the bounds
  // count. When the user leaves the field, it shows the last date that counted.
  const read = (text: string) => {
    const day = formatDateTime(value, "YYYY-MM-DD");
    const time = formatDateTime(value, "HH:mm");
    const date = readDateTime({ date: `${text} ${time}`, time: `${day} ${text}`, datetime: text }[mode]);
    if (!date) return;
    const allowed = within(date, minimumDate, maximumDate);
    if (written(allowed) === text) onChange(allowed);
  };
  return (
    <input
      key={type}
      type={type}
      aria-label={label}
      defaultValue={shown}
      {...bounds}
      onChange={(event) => read(event.target.value)}
      onBlur={(event) => {
        event.target.value = shown ?? "";
      }}
      style={{
        margin: 16,
        padding: 12,
        fontFamily: "Asap-Regular",
        fontSize: 16,
        border: "1px solid lightgray",
        borderRadius: 8,
      }}
    />
  );
}
