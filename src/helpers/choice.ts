interface Entry {
  /** A number or a text, whichever a service has sent. */
  id?: unknown;
}

const isSame = (one: Entry) => (other: Entry) => String(other.id) === String(one.id);

export const isChosen = (chosen: Entry[], entry: Entry): boolean => chosen.some(isSame(entry));

/** The entries in the order in which they were chosen. */
export const toggle = <Row extends Entry>(chosen: Row[], entry: Row): Row[] =>
  isChosen(chosen, entry) ? chosen.filter((other) => !isSame(entry)(other)) : [...chosen, entry];
