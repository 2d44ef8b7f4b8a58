import { useList } from "../../../core/queries";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import type { Place } from "./records";
import { applyForDuty, dutyApplications } from "./requests";

/** What somebody has asked for as one of the dormitories' staff, and the sending of a new wish. */
export function useDutyApplication(role: string) {
  const { user } = useUser();
  // What the administrators decide meanwhile has to be seen at the next opening.
  const held = { ...dutyApplications(role, user?.id), cacheTime: 0 };
  const read = useList({ ...held, showError: false, keepPreviousData: true });
  const [send, { isLoading }] = useCreate({ ...applyForDuty(), refreshes: [held.name] });
  const apply = (dormitories: Place[]) =>
    user &&
    send({
      body: {
        role,
        user_id: user.id,
        user_phone: user.phone,
        user_fullname: user.name,
        ...{ user_gender: null, user_identity: null, user_identity_no: null, npp: null, madrasa: null },
        school: [],
        dormitory: dormitories.map(({ id, name }) => ({ id, name })),
      },
    });
  return { read, application: read.data?.find((one) => one.role === role), apply, sending: isLoading };
}
