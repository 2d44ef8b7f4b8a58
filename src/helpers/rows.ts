/** The rows of a list inside a record. Services leave some of them empty, and the whole list out where there are none. */
export const rowsIn = <Row>(list?: readonly (Row | null | undefined)[] | null): Row[] =>
  (list ?? []).filter((row): row is Row => row !== null && row !== undefined);

/** A record that may be missing: some services send an empty one in its place, or an empty list. */
export const recordOf = <Held extends object>(reply?: Held | null): Held | undefined =>
  reply && Object.keys(reply).length ? reply : undefined;
