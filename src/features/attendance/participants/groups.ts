/** Whose pupils take part in an activity: whole dormitories, and classes of schools. */
export interface ClassChoice {
  /** Of the school. */
  id: number;
  classes: number[];
}

export interface Groups {
  dormitories?: number[] | null;
  schools?: ClassChoice[] | null;
}

/** A school whose classes were saved anew counts as another one, which takes the old one's place. */
export const getAddedAndDeleted = <Entry>(current: Entry[], received: Entry[]) => ({
  added: current.filter((entry) => !received.includes(entry)),
  deleted: received.filter((entry) => !current.includes(entry)),
});

export function withClasses(schools: ClassChoice[], id: number, classes: number[]): ClassChoice[] {
  const entry = { id, classes };
  return schools.some((one) => one.id === id)
    ? schools.map((one) => (one.id === id ? entry : one))
    : [...schools, entry];
}
