import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { refresh, useQuery } from "../../core/queries";
import { Request } from "../../core/request";
import { noticeCounts, readNotices } from "./requests";

/** How many notices about a student wait; they are counted anew whenever the screen is returned to. */
export function useNotices(student_id: number) {
  const { data: unread } = useQuery({ ...noticeCounts(student_id), loginedOnly: true });
  useFocusEffect(useCallback(() => refresh("notif"), []));
  /** For a tap that opens what a topic's notices are about; nobody waits for the service to note it. */
  const reading = (topic: string, open: () => void) => () => {
    Request(readNotices(topic, student_id));
    open();
  };
  return { unread, reading };
}
