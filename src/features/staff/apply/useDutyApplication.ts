import { useList } from "../../../core/queries";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import type { Place } from "./records";
import { applyForDuty, dutyApplications } from "./requests";

/** The user's application for a duty in the dormitories, and a function that sends a new one. */
export function useDutyApplication(role: string) {
  const { user } = useUser();
  // Not cached, so that the page shows the administrators' latest decision whenever it opens.
  const applications = { ...dutyApplications(role, user?.id), cacheTime: 0 };
  const read = useList({ ...applications, showError: false, keepPreviousData: true });
  const [send, { isLoading }] = useCreate({ ...applyForDuty(), refreshes: [applications.name] });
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
  return { read, application: read.data?.find((application) => application.role === role), apply, sending: isLoading };
}
