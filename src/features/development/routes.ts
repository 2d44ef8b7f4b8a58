import type { Routes } from "../../components/page/routes";

/** Whether this is a development build, or a build for the journeys in `e2e`. */
const isForDevelopers = __DEV__ || process.env.EXPO_PUBLIC_DEVELOPMENT_PAGES === "1";

/**
 * Pages for developers. A browser opens them under addresses such as /development/gallery. A release has neither these
 * routes nor the code that they load: the bundler drops it, since it sees that nothing can reach it.
 */
export const developmentRoutes = isForDevelopers
  ? ({
      development_gallery: { load: () => import("./screens/Gallery"), title: "Gallery" },
      development_fields: { load: () => import("./gallery/fields"), title: "Fields and dates" },
      development_choices: { load: () => import("./gallery/choices"), title: "Choices and lists" },
      development_media: { load: () => import("./gallery/media"), title: "Pictures, codes and maps" },
      development_scan: { load: () => import("../../components/capture/ScanKartu"), title: "Scan Kartu" },
      development_map: { load: () => import("../../components/capture/MapScreen"), title: "Pilih Lokasi" },
      development_windows: { load: () => import("./gallery/windows"), title: "Buttons, messages and windows" },
      development_pages: { load: () => import("./gallery/pages"), title: "Tabs, menus and success" },
      development_payments: { load: () => import("./gallery/payments"), title: "Payments" },
      development_reading: { load: () => import("./gallery/reading"), title: "Reading and cards" },
      development_student: { load: () => import("./gallery/student"), title: "Pages about a student" },
      development_lesson: { load: () => import("./screens/Lesson"), title: "A lesson" },
      development_staff: { load: () => import("./screens/Staff"), title: "Staff" },
      development_pictures: { load: () => import("./screens/Pictures"), title: "Pictures" },
      development_list: { load: () => import("./screens/LongList"), title: "5,000 rows" },
    } satisfies Routes)
  : ({} as never);

/** Leaves other routes out of releases. */
export const inDevelopment = <Table extends Routes>(routes: Table) => (isForDevelopers ? routes : {}) as Table;

export const developmentPaths = Object.fromEntries(
  Object.keys(developmentRoutes).map((name) => [name, name.replace("_", "/")]),
);
