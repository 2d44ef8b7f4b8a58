import { useState } from "react";
import { showToast } from "../../../core/messages";
import { useSendOnce } from "../../../core/useSendOnce";
import { useThere } from "../../../core/useThere";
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
  const [send, sending] = useSendOnce({ refreshes: [today.name, latest.name] });
  const [done, setDone] = useState<{ title: string; text: string }>();
  const there = useThere();
  const tell = (title: string, text: string) => (there.current ? setDone({ title, text }) : showToast(text));
  return {
    checkIn: (choice: object, where: string) =>
      send({ ...checkIn, ...(root && { url: `${root}/checkin` }), body: { ...choice, ...who } }, () =>
        tell("Checkin Berhasil !!!", `Checkin di ${where}, ${moment()}`),
      ),
    checkOut: (remarks?: object) =>
      send({ ...checkOut, ...(root && { url: `${root}/checkout` }), body: { ...who, ...remarks } }, () =>
        tell("Checkout Berhasil !!!", `Checkout ${moment()}`),
      ),
    sending,
    /** What the user is told of the success; nothing more can be sent then. */
    done,
  };
}

export type Report = ReturnType<typeof useReport>;
