interface Entry {
  /** Some services send a number, others a text, so the two are compared as texts. */
  id?: unknown;
}

const isSame = (one: Entry) => (other: Entry) => String(other.id) === String(one.id);

export const isChosen = (chosen: Entry[], entry: Entry): boolean => chosen.some(isSame(entry));

/** Adds an entry at the end of the chosen ones, or takes it away if it is among them. */
export const toggle = <Row extends Entry>(chosen: Row[], entry: Row): Row[] =>
  isChosen(chosen, entry) ? chosen.filter((other) => !isSame(entry)(other)) : [...chosen, entry];
