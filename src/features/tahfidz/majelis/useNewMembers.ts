import { useRef } from "react";
import { showToast } from "../../../core/messages";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import { userNow } from "../../../core/request";
import type { AcademicStudent } from "../../students";
import type { MajlisStudent } from "../records";
import { addMember } from "../requests";

/**
 * Takes pupils into a study group, one after the other; whom the service refuses is passed over. Tells who is left when an
 * answer doesn't come.
 */
export function useNewMembers(majlis_id: number, members: MajlisStudent[]) {
  const isLost = useRef(false);
  const [send] = useMutation<unknown>({
    ...addMember(),
    onUnknown: () => {
      isLost.current = true;
    },
  });
  return async (students: AcademicStudent[]) => {
    const adder = userNow();
    showToast("Mohon tunggu ...");
    const known = new Set(members.map(({ student_id }) => student_id));
    const left = students.filter(({ id }) => !known.has(id));
    isLost.current = false;
    while (left[0] && userNow() === adder) {
      await send({ body: { student_id: left[0].id, majlis_id } });
      if (isLost.current) break;
      left.shift();
    }
    refresh("majlis_santri_list");
    return left;
  };
}
