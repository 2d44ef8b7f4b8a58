import { db } from "../../backend/state";
import { guardianRoutes } from "../../src/features/guardian/routes";
import { showScreen } from "../showScreen";
import { cardOf, hafidz, siti } from "../student-card/showStudents";

/** Opens one of a guardian's pages about a child. It gets the child under each name that the pages' parameters use. */
export function showChild(route: keyof typeof guardianRoutes, child = hafidz, phone = siti): void {
  const { [route]: first, ...others } = guardianRoutes;
  const link = cardOf(child);
  const data = { ...db.students.find(({ id }) => id === child), ...link, id: child };
  showScreen({ [route]: { ...first, initialParams: { data, student: link, student_id: child } }, ...others }, phone);
}
