/** The rows of a list inside a record. Services leave some of them empty, and the whole list out where there are none. */
export const rowsIn = <Row>(list?: readonly (Row | null | undefined)[] | null): Row[] =>
  (list ?? []).filter((row): row is Row => row !== null && row !== undefined);
