import type { Color } from "../../core/theme";

interface Look {
  label: string;
  /** The word in the dialog that sets the status. */
  choice: string;
  color: Color;
}

/** The statuses that a student can get at a lecture. If the service sends any other status, the page shows none. */
export const lectureStatuses: Record<string, Look | undefined> = {
  present: { label: "Hadir", choice: "Hadir", color: "success" },
  excused: { label: "Ijin", choice: "Izin", color: "warning" },
  sick: { label: "Sakit", choice: "Sakit", color: "info" },
  absent: { label: "Absen", choice: "Absen", color: "danger" },
};
