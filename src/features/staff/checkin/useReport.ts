import { useState } from "react";
import { useSend } from "../../../core/useSend";
import { formatDateTime } from "../../../helpers/dates";
import { attendanceOf } from "../requests";
import type { Way } from "./ways";

const moment = () => formatDateTime(new Date(), "pada tanggal DD MMMM YYYY jam HH.mm");

/**
 * Reports the beginning or the end of a working day, once. Without an answer the profile is read anew and tells what was
 * stored.
 */
export function useReport({ type, who, root }: Way) {
  const { today, latest, checkIn, checkOut } = attendanceOf(type);
  const [send, sending] = useSend({ refreshes: [today.name, latest.name] });
  const [done, setDone] = useState<{ title: string; text: string }>();
  return {
    checkIn: (choice: object, where: string) =>
      send({ ...checkIn, ...(root && { url: `${root}/checkin` }), body: { ...choice, ...who } }, () =>
        setDone({ title: "Checkin Berhasil !!!", text: `Checkin di ${where}, ${moment()}` }),
      ),
    checkOut: (remarks?: object) =>
      send({ ...checkOut, ...(root && { url: `${root}/checkout` }), body: { ...who, ...remarks } }, () =>
        setDone({ title: "Checkout Berhasil !!!", text: `Checkout ${moment()}` }),
      ),
    sending,
    /** What the user is told of the success; nothing more can be sent then. */
    done,
  };
}

export type Report = ReturnType<typeof useReport>;
