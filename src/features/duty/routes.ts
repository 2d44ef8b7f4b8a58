import { createElement, type ReactElement } from "react";
import { History } from "../../components/page/History";
import type { Routes } from "../../components/page/routes";
import { BRANCH_STUDENT_TYPE } from "../../settings/app";

const laundryHistory = (): ReactElement => createElement(History, { screen: "laundry_history" });

/** Where campus staff record their work: meals, drives with pupils, laundry, guests and patrols. */
export const dutyRoutes = {
  catering: {
    load: () => import("./screens/Catering"),
    title: "Katering",
    right: (): ReactElement => createElement(History, { screen: "catering_history" }),
  },
  catering_history: { load: () => import("./screens/CateringHistory"), title: "Riwayat Katering" },
  driver_profile: {
    load: () => import("./screens/DriverProfile"),
    title: "Sopir",
    header: false,
    initialParams: { role: "driver" },
  },
  delivery: {
    load: () => import("./screens/Delivery"),
    title: ({ type }) => `Absen ${type === "delivery" ? "Pengantaran" : "Penjemputan"}`,
  },
  shuttle_history: { load: () => import("./screens/ShuttleHistory"), title: "Riwayat Antar Jemput" },
  select_student_laundry: {
    load: () => import("./screens/LaundryStudents"),
    title: `Pilih ${BRANCH_STUDENT_TYPE}`,
    right: laundryHistory,
  },
  select_dress_laundry: {
    load: () => import("./screens/Garments"),
    title: `Pakaian ${BRANCH_STUDENT_TYPE}`,
    right: laundryHistory,
  },
  laundry: { load: () => import("./screens/LaundryStep"), anew: true, title: "Cucian" },
  laundry_history: { load: () => import("./screens/LaundryHistory"), title: "Riwayat Cucian" },
  "guest-book": { load: () => import("./screens/GuestBook"), title: "Buku Tamu" },
  "add-guest-book": { load: () => import("./screens/VisitForm"), anew: true, title: "Catat Tamu" },
  "security-patrol": { load: () => import("./screens/Patrols"), title: "Patroli & Keamanan" },
  "add-security-patrol": { load: () => import("./screens/PatrolForm"), anew: true, title: "Catat Patroli & Keamanan" },
} satisfies Routes;
