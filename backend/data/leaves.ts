import type { StaffLeave } from "../../src/features/staff/leave/records";

/** The leave that staff have asked for, the latest first. */
export const leaves = (): StaffLeave[] => [
  {
    id: 1,
    user_id: 2,
    user_name: "Ahmad Fauzan",
    role: "teacher",
    school_id: 3,
    school_name: "SMA Baitul Vanora",
    date: "2026-11-02",
    from: "2026-11-03",
    to: "2026-11-04",
    excuse: "permission",
    remarks: "Pernikahan adik",
    evidence: "/assets/pictures/gedung-3.svg",
    status: "approved",
    verify_by: "Administrasi",
    verify_remarks: "Kelas digantikan guru piket.",
  },
];
