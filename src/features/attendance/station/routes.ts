import type { Routes } from "../../../components/page/routes";
import type { SchoolEvent } from "../records";

/** The screens of a gate, besides the lists in which it marks pupils. */
export const stationRoutes = {
  home: { load: () => import("./screens/StationHome"), title: "e-Absensi" },
  "history-general": { title: "Presensi" },
  "general-attendance": { title: "Presensi" },
  event: { load: () => import("./screens/StationEvents"), title: "Kegiatan Sekolah" },
  "event-attendance": {
    load: () => import("./screens/StationEventPupils"),
    title: ({ event }: { event?: unknown }) => `Presensi ${(event as SchoolEvent | undefined)?.subject ?? ""}`,
  },
} satisfies Routes;
