import { navigate } from "../../../core/navigation";
import { queryClient, useQuery } from "../../../core/queries";
import { useLeave } from "../../../core/useLeave";
import { tellUnread, useReader } from "../../../core/useReader";
import { useUser } from "../../../core/user";
import { useTask } from "../../../core/useTask";
import { recordOf, rowsIn } from "../../../helpers/rows";
import type { StaffRecord } from "../records";
import { attendanceOf } from "../requests";
import { checkinOf, leaveOf, type StaffRole, type StaffRoleId, staffRoles, typeOf } from "../roleTable";
import { type RecordReply, staffRecord } from "./requests";

const recordIn = (reply?: RecordReply): StaffRecord | undefined => {
  const record = recordOf(reply);
  if (Array.isArray(record)) return { schools: rowsIn(record) };
  return record ? { buildings: record.librarian_buildings, ...record } : undefined;
};

/**
 * For the profile of a role: the user's record in the role, today's check-in, and functions that open the screens to
 * check in and to ask for leave.
 */
export function useRoleProfile(role: StaffRoleId) {
  const { unrecorded, past, employee, leaveWaits, quiet }: StaffRole = staffRoles[role];
  const { user } = useUser();
  const leave = useLeave();
  const read = useReader();

  const recordCall = staffRecord(role, user?.id);
  const profile = useQuery({ ...recordCall, enabled: !unrecorded && !!user, showError: !quiet });
  const record = recordIn(profile.data);
  const type = typeOf(role, record);
  const { teaching, today } = attendanceOf(type ?? role, record?.id);
  const day = useQuery({ ...today, enabled: !past && (teaching ? !!record : !!type), showError: false });

  const readRecord = async () => (unrecorded ? undefined : recordIn(await read(recordCall)));

  const [goToCheckin, checkingIn] = useTask();
  const openCheckin = () =>
    goToCheckin(async () => {
      const newest = teaching || employee ? await readRecord() : record;
      const name = typeOf(role, newest);
      if (!name) return;
      const attendance = await read(attendanceOf(name, newest?.id).today);
      const params = checkinOf(name, newest, attendance);
      leave(() => navigate("academics", { screen: "general_checkin", params }));
    }).catch(tellUnread);

  const [goToLeaves, askingLeave] = useTask();
  const openLeaves = () =>
    goToLeaves(async () => {
      const newest = await readRecord();
      const name = typeOf(role, newest);
      if (!name || (leaveWaits && !newest)) return;
      leave(() => navigate("academics", { screen: "employee-leave", params: leaveOf(role, name, newest) }));
    }).catch(tellUnread);

  const reload = async () => {
    const names = [recordCall.name, today.name, attendanceOf(type ?? role).latest.name, "teacher_mutation"];
    for (const name of names) await queryClient.invalidateQueries({ queryKey: [name] });
  };
  const isLoading = profile.isLoading || day.isLoading;
  const needed = quiet || profile.error?.refused ? [day] : [profile, day];
  const failure = needed.find(({ data, error }) => data === undefined && error)?.error;
  /** The id of the user's record in a teaching role. */
  const id = teaching ? record?.id : undefined;
  const ways = { openCheckin, checkingIn, openLeaves, askingLeave };
  return { record, id, type, day: day.data, failure, isLoading, reload, ...ways };
}
