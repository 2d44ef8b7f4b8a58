import { useState } from "react";
import { showToast } from "../../../core/messages";
import { useSendOnce } from "../../../core/useSendOnce";
import { useThere } from "../../../core/useThere";
import { formatDateTime } from "../../../helpers/dates";
import { attendanceOf } from "../requests";
import type { Way } from "./ways";

const moment = () => formatDateTime(new Date(), "pada tanggal DD MMMM YYYY jam HH.mm");

/**
 * Sends a check-in or a check-out, once. If no reply comes, the user's profile loads anew and shows whether the service
 * has stored it.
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
    /** The message about the success. Once there is one, the user can't send anything more. */
    done,
  };
}

export type Report = ReturnType<typeof useReport>;
