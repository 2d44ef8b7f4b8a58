/** Year, month, day, hour and minute: the columns of a date wheel. */
type Fields = [number, number, number, number, number];

const lowest: Fields = [0, 0, 1, 0, 0];

export const fieldsOf = (date: Date): Fields => [
  date.getFullYear(),
  date.getMonth(),
  date.getDate(),
  date.getHours(),
  date.getMinutes(),
];

const lastDay = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

export const within = (date: Date, min?: Date, max?: Date): Date => {
  if (min && date < min) return min;
  return max && date > max ? max : date;
};

/** The values that a column offers. With each of them there is a date between `min` and `max`. */
export function wheelRows(date: Date, column: number, min?: Date, max?: Date): number[] {
  const fields = fieldsOf(date);
  const thisYear = new Date().getFullYear();
  const from = [min?.getFullYear() ?? thisYear - 100, 0, 1, 0, 0][column] ?? 0;
  const to = [max?.getFullYear() ?? thisYear + 50, 11, lastDay(fields[0], fields[1]), 23, 59][column] ?? 0;
  const startOf = (value: number) =>
    new Date(...([...fields.slice(0, column), value, ...lowest.slice(column + 1)] as Fields));
  return Array.from({ length: to - from + 1 }, (_, index) => from + index).filter(
    (value) => (!min || startOf(value + 1) > min) && (!max || startOf(value) <= max),
  );
}

/** The date after the user has turned a column. The 31st becomes the last day of a shorter month. */
export function turned(date: Date, column: number, value: number, min?: Date, max?: Date): Date {
  const [year, month, day, hours, minutes] = fieldsOf(date).map((field, at) =>
    at === column ? value : field,
  ) as Fields;
  return within(new Date(year, month, Math.min(day, lastDay(year, month)), hours, minutes), min, max);
}
