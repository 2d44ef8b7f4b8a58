/**
 * The rows of a reply that is itself a list, for calls that don't go through `useList`. Some services send null for a
 * row, or in place of the whole list.
 */
export const rowsIn = <Row>(list?: readonly (Row | null | undefined)[] | null): Row[] =>
  (list ?? []).filter((row): row is Row => row !== null && row !== undefined);

/** Gives undefined for a record that doesn't exist: some services send an empty record or list in its place. */
export const recordOf = <Data extends object>(reply?: Data | null): Data | undefined =>
  reply && Object.keys(reply).length ? reply : undefined;

/** A record without the fields that its service has left empty. */
export const filled = <Data extends object>(record?: Data | null): Partial<Data> =>
  Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => (value ?? null) !== null)) as Partial<Data>;
