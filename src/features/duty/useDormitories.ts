import { useList } from "../../core/queries";
import { useUser } from "../../core/user";
import { dutyApplications } from "../staff";

/** The dormitories that the user serves in a role. What the administrators decide shows at the next opening. */
export function useDormitories(role: "catering" | "driver" | "laundry") {
  const { user } = useUser();
  const held = { ...dutyApplications(role, user?.id), cacheTime: 0 };
  const read = useList({ ...held, showError: false, keepPreviousData: true });
  return { ...read, data: read.data && (read.data.find((one) => one.role === role)?.dormitory ?? []) };
}
