import { formatDateTime } from "./dates";

/** A field of a form, or several that only make sense together, such as a decision and its reason. */
export interface Part<Fields> {
  of: (keyof Fields)[];
  /** Tells the user what the fields hold, such as "Status Izin: Ditolak". */
  says: (fields: Fields) => string;
}

type Value = Date | string;

const wordsOf = (value: unknown) => formatDateTime(value as Value, "DD MMMM YYYY") || String(value ?? "") || "-";

/** The words for a photo, whose address would tell the user nothing. */
export const photoWords = (value: unknown) => ([value].flat().some(Boolean) ? "foto lain" : "-");

/** Makes a form's parts from its rows: one for each group of fields in `together`, and one for each other field. */
export function partsOf<Fields>(
  rows: { name: keyof Fields; label: string; says?: (value: unknown) => string }[],
  together: (keyof Fields)[][] = [],
): Part<Fields>[] {
  const alone = rows.filter(({ name }) => !together.flat().includes(name)).map(({ name }) => [name]);
  return [...alone, ...together].map((of) => ({
    of,
    says: (fields) =>
      rows
        .filter(({ name }) => of.includes(name))
        .map(({ name, label, says = wordsOf }) => `${label}: ${says(fields[name])}`)
        .join("\n"),
  }));
}

function plain(_: string, value: unknown) {
  if (typeof value === "number") return String(value);
  return value?.constructor === Object ? Object.fromEntries(Object.entries(value).sort()) : value;
}

/** Writes a value so that it can be compared: empty is as good as missing, and the number 5 as good as the text "5". */
const textOf = (value: unknown) => JSON.stringify(value === "" ? undefined : (value ?? undefined), plain) ?? "";

/** Compares a day that the user has just chosen, a `Date`, with the text that the service sends for a day. */
export const isSameValue = (one: unknown, other: unknown) =>
  one instanceof Date === other instanceof Date
    ? textOf(one) === textOf(other)
    : formatDateTime(one as Value, "YYYY-MM-DD") === formatDateTime(other as Value, "YYYY-MM-DD");

export const isSame = <Fields>({ of }: Part<Fields>, one: Fields, other: Fields) =>
  of.every((name) => isSameValue(one[name], other[name]));

/** Whether a form holds anything else than when it was opened. */
export const isChanged = <Fields>(parts: Part<Fields>[], typed: Fields, opened: Fields): boolean =>
  !parts.every((part) => isSame(part, typed, opened));

interface Versions<Fields> {
  /** What the fields held when the form opened. */
  opened: Fields;
  typed: Fields;
  /** What the record holds now. */
  now: Fields;
  parts: Part<Fields>[];
  /** Whether a part of the record was last written by this form, or the user has agreed to replace it. */
  isOwn: (part: Part<Fields>) => boolean;
}

/**
 * Finds out what a form has to send when others may have changed the same record. A part that the user hasn't changed
 * is sent as the record holds it now. A part that both have changed is a clash.
 */
export function merge<Fields>({ opened, typed, now, parts, isOwn }: Versions<Fields>) {
  const changed = parts.filter((part) => isOwn(part) || !isSame(part, typed, opened));
  const clashes = changed.filter((part) => !isOwn(part) && !isSame(part, now, opened) && !isSame(part, now, typed));
  const kept = parts.filter((part) => !changed.includes(part)).flatMap(({ of }) => of);
  const fields = { ...typed, ...Object.fromEntries(kept.map((name) => [name, now[name]])) };
  return { fields, changed, clashes };
}
