import { hasId, sameId } from "../../../helpers/choice";

/** The groups whose pupils take part in an activity: whole dormitories, and classes of schools. */
export interface Groups {
  /** Ids of dormitories. */
  dormitories?: number[] | null;
  schools?: ClassChoice[] | null;
}

/** The classes of one school that take part. */
export interface ClassChoice {
  /** The school's id. */
  id: number;
  /** Ids of classes. */
  classes: number[];
}

/** Whether a list has an id, or the very same entry of a school. */
const has = <Entry>(list: Entry[], entry: Entry) =>
  typeof entry === "object" ? list.includes(entry) : hasId(list, entry);

/**
 * What was added to a list, and what was taken out of it. A school is in both if its classes were chosen again, since
 * it has a new entry then.
 */
export const getAddedAndDeleted = <Entry>(current: Entry[], received: Entry[]) => ({
  added: current.filter((entry) => !has(received, entry)),
  deleted: received.filter((entry) => !has(current, entry)),
});

/** The list of schools with a new entry for the school whose classes were chosen. */
export function withClasses(schools: ClassChoice[], id: number, classes: number[]): ClassChoice[] {
  const entry = { id, classes };
  return schools.some((school) => sameId(school.id, id))
    ? schools.map((school) => (sameId(school.id, id) ? entry : school))
    : [...schools, entry];
}

interface GroupVersions {
  /** The groups when the form opened. */
  opened: { dormitories: number[]; schools: ClassChoice[] };
  /** The groups as the user has chosen them. */
  chosen: { dormitories: number[]; schools: ClassChoice[] };
  /** The groups that the service holds now. */
  now: Groups;
  /** The dormitories that the user has added or taken out in this form, also in an earlier save. */
  changedDormitories: number[];
}

/**
 * What a save has to add and to delete, so that the service holds what the user has chosen. Dormitories and schools
 * that the user hasn't changed are left alone, since a colleague may have changed them.
 */
export function groupChanges({ opened, chosen, now, changedDormitories }: GroupVersions) {
  const changedOf = (ids?: number[] | null) => (ids ?? []).filter((id) => hasId(changedDormitories, id));
  const { added } = getAddedAndDeleted(chosen.schools, opened.schools);
  const replaced = (now.schools ?? []).filter(({ id }) => added.some((school) => sameId(school.id, id)));
  return {
    dormitories: getAddedAndDeleted(changedOf(chosen.dormitories), changedOf(now.dormitories)),
    schools: { added, deleted: replaced },
  };
}
