import { navigate } from "../../../core/navigation";
import { queryClient, useQuery } from "../../../core/queries";
import type { ServiceError } from "../../../core/reads";
import { useLeave } from "../../../core/useLeave";
import { tellUnread, useReader } from "../../../core/useReader";
import { useUser } from "../../../core/user";
import { useTask } from "../../../core/useTask";
import { recordOf } from "../../../helpers/rows";
import type { StaffRecord } from "../records";
import { attendanceOf } from "../requests";
import { checkinOf, leaveOf, type StaffRole, type StaffRoleId, staffRoles, typeOf } from "../roleTable";
import { type HeldRecord, staffRecord } from "./requests";

const recordIn = (reply?: HeldRecord): StaffRecord | undefined => {
  const held = recordOf(reply);
  if (Array.isArray(held)) return { schools: held };
  return held ? { buildings: held.librarian_buildings, ...held } : undefined;
};

/** A day that the service doesn't have hasn't begun. */
const nothing = (error: ServiceError) => {
  if (!error.refused) throw error;
  return undefined;
};

/** What is known of the user in one of their roles, and the ways to today's check-in and to leaves. */
export function useRoleProfile(role: StaffRoleId) {
  const { unrecorded, past, employee, leaveWaits, quiet }: StaffRole = staffRoles[role];
  const { user } = useUser();
  const leave = useLeave();
  const read = useReader();

  const held = staffRecord(role, user?.id);
  const profile = useQuery({ ...held, enabled: !unrecorded && !!user, showError: !quiet });
  const record = recordIn(profile.data);
  const type = typeOf(role, record);
  const { teaching, today } = attendanceOf(type ?? role, record?.id);
  const day = useQuery({ ...today, enabled: !past && (teaching ? !!record : !!type), showError: false });

  const readRecord = async () => (unrecorded ? undefined : recordIn(await read(held)));

  const [goToCheckin, checkingIn] = useTask();
  const openCheckin = () =>
    goToCheckin(async () => {
      const own = teaching || employee ? await readRecord() : record;
      const name = typeOf(role, own);
      if (!name) return;
      const attendance = await read(attendanceOf(name, own?.id).today).catch(nothing);
      const params = checkinOf(name, own, attendance);
      leave(() => navigate("academics", { screen: "general_checkin", params }));
    }).catch(tellUnread);

  const [goToLeaves, askingLeave] = useTask();
  const openLeaves = () =>
    goToLeaves(async () => {
      const own = await readRecord();
      const name = typeOf(role, own);
      if (!name || (leaveWaits && !own)) return;
      leave(() => navigate("academics", { screen: "employee-leave", params: leaveOf(role, name, own) }));
    }).catch(tellUnread);

  const reload = async () => {
    const names = [held.name, today.name, attendanceOf(type ?? role).latest.name, "teacher_mutation"];
    for (const name of names) await queryClient.invalidateQueries({ queryKey: [name] });
  };
  const isLoading = profile.isLoading || day.isLoading;
  const failure = [...(quiet ? [] : [profile]), day].find(
    ({ data, error }) => data === undefined && error && !error.refused,
  )?.error;
  /** Of the record in a teaching role. */
  const id = teaching ? record?.id : undefined;
  const ways = { openCheckin, checkingIn, openLeaves, askingLeave };
  return { record, id, type, day: day.data, failure, isLoading, reload, ...ways };
}
