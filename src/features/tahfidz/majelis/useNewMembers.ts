import { useRef } from "react";
import { showFailureSoon, showToast } from "../../../core/messages";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import { userNow } from "../../../core/request";
import type { AcademicStudent } from "../../students";
import type { MajlisStudent } from "../records";
import { addMember } from "../requests";

/**
 * Takes pupils into a study group, one after the other. Whom the service refuses is passed over, and named after the last
 * one. Tells who is left when an answer doesn't come.
 */
export function useNewMembers(majlis_id: number, members: MajlisStudent[]) {
  const isLost = useRef(false);
  const refusals = useRef<string[]>([]);
  const [send] = useMutation<unknown, { body: object; name: string }>({
    ...addMember(),
    onError: (message, { name }) => refusals.current.push(`${name}: ${message}`),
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
    refusals.current = [];
    while (left[0] && userNow() === adder) {
      await send({ body: { student_id: left[0].id, majlis_id }, name: left[0].name });
      if (isLost.current) break;
      left.shift();
    }
    refresh("majlis_santri_list");
    if (refusals.current.length) showFailureSoon(refusals.current.join("\n"));
    return left;
  };
}
