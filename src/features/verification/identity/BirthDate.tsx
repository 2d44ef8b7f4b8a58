import type { BoundField } from "../../../components/base/RecordForm";
import { useChosen } from "../../../components/base/useChosen";
import DateFormInput from "../../../components/DateFormInput";
import { formatDateTime } from "../../../helpers/dates";

/** Whoever is born later is younger than 17. */
export function latestBirth(now = new Date()): Date {
  const date = new Date(now);
  date.setFullYear(now.getFullYear() - 17);
  return date;
}

export function BirthDate(field: BoundField) {
  const { value, choose } = useChosen(field);
  return (
    <DateFormInput
      {...field}
      max={latestBirth()}
      value={String(value || "")}
      setValue={(date) => choose(formatDateTime(date, "YYYY-MM-DD"))}
    />
  );
}
