import { useList } from "../../core/queries";
import { sameId } from "../../helpers/choice";
import type { StudentAccount, StudentLink } from "./records";
import { studentLinks } from "./requests";

/**
 * The user's link to a pupil as it is now. While a page stays open, the child may get a new card or go to another school.
 * Null if the user isn't the pupil's guardian, and undefined until that is known.
 */
export function useLink({ account_student }: StudentAccount): StudentLink | null | undefined {
  const { data } = useList({ ...studentLinks(), loginedOnly: true, showError: false });
  return data && (data.find((link) => sameId(link.account_student, account_student)) ?? null);
}
