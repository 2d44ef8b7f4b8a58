import { useRef, useState } from "react";
import type { AttendanceStatus } from "../../../core/attendance";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import type { User } from "../../../core/records";
import type { Call } from "../../../core/request";
import type { AttendanceUser } from "../../../core/slices/main";
import { useAppSelector } from "../../../core/store";
import { useTurns } from "../../../core/useTurns";
import type { AttendanceRow } from "./records";

/** A new status, with all that a service may want to know of it. */
export interface StatusChange {
  row: AttendanceRow;
  status: AttendanceStatus;
  /** Today without it. */
  day?: Date | string;
  /** In which role the user marks. */
  role?: string;
  user?: User;
  device?: AttendanceUser;
}

/** A request without its body. */
export interface StatusSave extends Call {
  bodyOf: (change: StatusChange) => object;
}

interface Pick {
  status: AttendanceStatus;
  /** The row as it was when the service took the change: the next one tells what is held. */
  savedOver?: AttendanceRow;
}

export interface OwnStatus extends Omit<StatusChange, "status" | "user" | "device"> {
  save: StatusSave;
  /** The name of the list that the row stands in. */
  list: string;
}

/** The status of a row that saves it by itself: what was picked shows at once, and no longer when it wasn't taken. */
export function useOwnStatus({ save: { bodyOf, ...call }, list, ...change }: OwnStatus) {
  const { row } = change;
  const user = useAppSelector(({ main }) => main.user);
  const device = useAppSelector(({ main }) => main.attendanceUser);
  const [picked, setPicked] = useState<Pick>();
  const now = useRef({ row, picks: 0, saved: 0 }).current;
  now.row = row;
  const inTurn = useTurns();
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
    inTurn(async () => {
      await send({ body, pick });
      if (pick === now.picks) setPicked(now.saved === pick ? { status, savedOver: now.row } : undefined);
      refresh(list);
    });
  };
  const holds = picked && (!picked.savedOver || picked.savedOver === row);
  return [holds ? picked.status : row.status, choose] as const;
}
