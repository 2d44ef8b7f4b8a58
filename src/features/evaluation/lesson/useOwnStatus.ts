import { useRef, useState } from "react";
import type { AttendanceStatus } from "../../../core/attendance";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import { userNow } from "../../../core/request";
import { useAppSelector } from "../../../core/store";
import type { Save, StatusChange } from "./attendanceRows";
import type { AttendanceRow } from "./records";

interface Pick {
  status: AttendanceStatus;
  /** The row as it was when the service took the change: the next one tells what is held. */
  savedOver?: AttendanceRow;
}

export interface OwnStatus extends Omit<StatusChange, "status" | "user" | "device"> {
  save: Save;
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
  const before = useRef<Promise<unknown>>(Promise.resolve());
  const [send] = useMutation<unknown, { body: object; pick: number }>({
    ...call,
    onSuccess: (_, { pick }) => {
      now.saved = pick;
    },
  });

  /** One after another, so that the last one counts. */
  const choose = (status: AttendanceStatus) => {
    const asker = userNow();
    const pick = ++now.picks;
    const body = bodyOf({ ...change, status, user, device });
    setPicked({ status });
    before.current = before.current.then(async () => {
      if (userNow() !== asker) return;
      await send({ body, pick });
      if (pick === now.picks) setPicked(now.saved === pick ? { status, savedOver: now.row } : undefined);
      refresh(list);
    });
  };
  const holds = picked && (!picked.savedOver || picked.savedOver === row);
  return [holds ? picked.status : row.status, choose] as const;
}
