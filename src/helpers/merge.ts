import { formatDateTime } from "./dates";

/** Fields of a form that only make sense together, such as a decision and its reason, and what a screen says of them. */
export interface Part<Fields> {
  of: (keyof Fields)[];
  /** As in "Status Izin: Ditolak". */
  says: (fields: Fields) => string;
}

type Value = Date | string;

const wordsOf = (value: unknown) => formatDateTime(value as Value, "DD MMMM YYYY") || String(value ?? "") || "-";

/** A photo's address says nothing to anybody. */
export const photoWords = (value: unknown) => ([value].flat().some(Boolean) ? "foto lain" : "-");

/** The rows of a form as parts: each for itself, but for those that belong together. */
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

/** An empty field may be missing, too, an object's fields come in any order, and numbers also as texts. */
const textOf = (value: unknown) => JSON.stringify(value === "" ? undefined : (value ?? undefined), plain) ?? "";

/** A day that was chosen here is a `Date`, and a text once it is stored. */
const isSameValue = (one: unknown, other: unknown) =>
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
  /** Whether what a part holds now was written by this form, or may be replaced by it. */
  isOwn: (part: Part<Fields>) => boolean;
}

/**
 * What a form sends of a record that others change, too: their words where it changed nothing, else its own. A part that
 * both have changed is a clash.
 */
export function merge<Fields>({ opened, typed, now, parts, isOwn }: Versions<Fields>) {
  const changed = parts.filter((part) => isOwn(part) || !isSame(part, typed, opened));
  const clashes = changed.filter((part) => !isOwn(part) && !isSame(part, now, opened) && !isSame(part, now, typed));
  const kept = parts.filter((part) => !changed.includes(part)).flatMap(({ of }) => of);
  const fields = { ...typed, ...Object.fromEntries(kept.map((name) => [name, now[name]])) };
  return { fields, changed, clashes };
}
