import { useRef, useState } from "react";
import type { AttendanceStatus } from "../../../core/attendance";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import type { User } from "../../../core/records";
import type { Call } from "../../../core/request";
import type { AttendanceUser } from "../../../core/slices/main";
import { useAppSelector } from "../../../core/store";
import { runInTurn } from "../../../core/useTurns";
import type { AttendanceRow } from "./records";

/** A new status for a row, with everything that one of the services wants to know about it. */
export interface StatusChange {
  row: AttendanceRow;
  status: AttendanceStatus;
  /** By default today. */
  day?: Date | string;
  /** The role in which the user marks, such as "teacher". */
  role?: string;
  user?: User;
  device?: AttendanceUser;
}

/** A request that saves a status. `bodyOf` makes its body. */
export interface StatusSave extends Call {
  bodyOf: (change: StatusChange) => object;
}

/** A status that the user has chosen. */
interface Picked {
  status: AttendanceStatus;
  /**
   * The row that was loaded when the service took the change. As soon as a newer row has loaded, the newer row's status
   * shows.
   */
  savedOver?: AttendanceRow;
}

/** A row that saves its status by itself, and how. */
export interface RowSave extends Omit<StatusChange, "status" | "user" | "device"> {
  save: StatusSave;
  /** The cache name of the list that has the row. It reloads after each save. */
  list: string;
}

/**
 * The status of a row that saves it by itself, and the function that changes it. A new status shows at once. If the
 * service doesn't take it, the old one shows again.
 */
export function useRowStatus({ save: { bodyOf, ...call }, list, ...change }: RowSave) {
  const { row } = change;
  const user = useAppSelector(({ main }) => main.user);
  const device = useAppSelector(({ main }) => main.attendanceUser);
  const [picked, setPicked] = useState<Picked>();
  /** The row as it is now, how often the user has chosen a status, and which of these choices was saved last. */
  const now = useRef({ row, picks: 0, saved: 0 }).current;
  now.row = row;
  const [send] = useMutation<unknown, { body: object; pick: number }>({
    ...call,
    onSuccess: (_, { pick }) => {
      now.saved = pick;
    },
  });

  const choose = (status: AttendanceStatus) => {
    const pick = ++now.picks;
    const body = bodyOf({ ...change, status, user, device });
    setPicked({ status });
    runInTurn(`${list} ${row.id}`, async () => {
      await send({ body, pick });
      if (pick === now.picks) setPicked(now.saved === pick ? { status, savedOver: now.row } : undefined);
      refresh(list);
    });
  };
  const isShown = picked && (!picked.savedOver || picked.savedOver === row);
  return [isShown ? picked.status : row.status, choose] as const;
}
