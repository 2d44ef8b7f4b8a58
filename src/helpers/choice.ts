/** Whether two ids are the same. Some services send numbers, others texts. */
export const sameId = (one: unknown, other: unknown): boolean => String(one) === String(other);

export const hasId = (ids: unknown[], id: unknown): boolean => ids.some((one) => sameId(one, id));

interface Entry {
  id?: unknown;
}

export const isChosen = (chosen: Entry[], entry: Entry): boolean => chosen.some(({ id }) => sameId(id, entry.id));

/** Adds an entry at the end of the chosen ones, or takes it away if it is among them. */
export const toggle = <Row extends Entry>(chosen: Row[], entry: Row): Row[] =>
  isChosen(chosen, entry) ? chosen.filter(({ id }) => !sameId(id, entry.id)) : [...chosen, entry];
