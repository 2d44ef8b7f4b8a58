import type { Color } from "../../core/theme";

interface Look {
  label: string;
  /** Where it is chosen. */
  choice: string;
  color: Color;
}

/** How students can be marked at a lecture. Whatever else a service says of them has no name here. */
export const lectureStatuses: Record<string, Look | undefined> = {
  present: { label: "Hadir", choice: "Hadir", color: "success" },
  excused: { label: "Ijin", choice: "Izin", color: "warning" },
  sick: { label: "Sakit", choice: "Sakit", color: "info" },
  absent: { label: "Absen", choice: "Absen", color: "danger" },
};
