import type { Routes } from "../../components/page/routes";
import { BRANCH_STUDENT_ID_TYPE } from "../../settings/app";

/** The screens with which librarians lend books. The last three find the pupil who borrows. */
export const libraryRoutes = {
  event_list: { load: () => import("./screens/BorrowingList"), title: "Perpustakaan" },
  event_form: { load: () => import("./screens/BorrowForm"), title: "Tambah Peminjaman" },
  participant: { load: () => import("./screens/BorrowingDetail"), title: "Detail Peminjaman" },
  add_participant: {
    load: () => import("./screens/BorrowerNumber"),
    title: `Tambah ${BRANCH_STUDENT_ID_TYPE} Peminjam`,
  },
  add_participant_scan: { load: () => import("./screens/BorrowerQrScan"), title: "Scan QR Peminjam" },
  add_participant_scan_tool: { load: () => import("./screens/BorrowerScannerTool"), title: "Scan QR Peminjam" },
} satisfies Routes;
