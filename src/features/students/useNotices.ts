import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { refresh, useQuery } from "../../core/queries";
import { Request } from "../../core/request";
import { noticeCounts, readNotices } from "./requests";

/** Counts the unread notices about a pupil, and again whenever the user comes back to the screen. */
export function useNotices(student_id: number) {
  const { data: unread } = useQuery({ ...noticeCounts(student_id), loginedOnly: true });
  useFocusEffect(useCallback(() => refresh("notif"), []));
  /**
   * Makes the handler for a tap on a topic: it marks the topic's notices as read, and calls `open` without waiting for
   * the reply.
   */
  const reading = (topic: string, open: () => void) => () => {
    Request(readNotices(topic, student_id));
    open();
  };
  return { unread, reading };
}
