import { isLeftOut } from "../branchConfig";
import type { RouteName } from "../navigation";

/** The screen that a tapped notice opens: its tab, the routes that lead to it, and the notice's fields that it gets. */
interface Target {
  tab: RouteName;
  routes: RouteName[];
  fields: string[];
  params?: object;
  /** The stack's first screen doesn't lie below this one, because it can't show anything without parameters. */
  alone?: boolean;
}

const student = (...routes: RouteName[]): Target => ({
  tab: "home",
  routes: ["student", ...routes],
  fields: ["student_id"],
  alone: true,
});

/** The screens that notices open, each under the `click_action` that the service gives the notice. */
const targets: Record<string, Target> = {
  student_billing: student("Dana Pendidikan"),
  student_medical: student("santri_kesehatan"),
  student_achievement: student("santri_prestasi"),
  student_counseling: student("santri_konseling"),
  student_offense: student("santri_pelanggaran"),
  student_attendance: student("santri_presensi"),
  student_recitation: { ...student("tahfidz", "hafalan_student_details"), params: { userType: "parent" } },
  student_mutation: student("Mutasi Santri"),
  attendance_activity_detail: { tab: "profile", routes: ["DetailKegiatanSekolah"], fields: ["activity_id"] },
  ppob_trx_detail: { tab: "loket", routes: ["Detail Transaksi Loket"], fields: ["trx_code"] },
  user_mutation_detail: { tab: "home", routes: ["wallet", "mutation"], fields: [] },
};

/** `hasOwn` leaves out names that every object has, such as "toString": the service may send any text. */
export const targetOf = (action = ""): Target | undefined =>
  Object.hasOwn(targets, action) ? targets[action] : undefined;

/**
 * The parameters with which the root route "main" opens a target. The first screen of each stack lies below the target,
 * so that the back button leads there, except with `alone` and in a tab that the institution has left out of its bar.
 */
export function paramsOf({ tab, routes, fields, params, alone }: Target, data: Record<string, unknown>): object {
  const given: object = { ...params, ...Object.fromEntries(fields.map((name) => [name, data[name]])) };
  const inner = routes.reduceRight(
    (below, screen, place) => ({ screen, initial: place ? !!alone : isLeftOut(tab), params: below }),
    given,
  );
  return { screen: tab, params: inner };
}
