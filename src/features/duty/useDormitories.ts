import { useList } from "../../core/queries";
import { useUser } from "../../core/user";
import { dutyApplications } from "../staff";

/**
 * The dormitories that the user serves in a role. They aren't cached, so that an administrator's decision shows when
 * the screen is opened again.
 */
export function useDormitories(role: "catering" | "driver" | "laundry") {
  const { user } = useUser();
  const call = { ...dutyApplications(role, user?.id), cacheTime: 0 };
  const read = useList({ ...call, showError: false, keepPreviousData: true });
  return { ...read, data: read.data && (read.data.find((one) => one.role === role)?.dormitory ?? []) };
}
