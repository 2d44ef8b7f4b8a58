import { isLeftOut } from "../branchConfig";
import type { RouteName } from "../navigation";

/** Where a notice leads, by its `click_action`: the tab, the routes in it, and the fields of its data to hand over. */
interface Target {
  tab: RouteName;
  routes: RouteName[];
  fields: string[];
  params?: object;
  /** Inside its first route it opens alone: that one's own first screen can't do without parameters. */
  alone?: boolean;
}

const student = (...routes: RouteName[]): Target => ({
  tab: "home",
  routes: ["student", ...routes],
  fields: ["student_id"],
  alone: true,
});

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

/** Only the table's own names lead anywhere. */
export const targetOf = (action = ""): Target | undefined =>
  Object.hasOwn(targets, action) ? targets[action] : undefined;

/** The parameters with which the root route "main" opens a target. A stack keeps its first screen under it, but for `alone`. */
export function paramsOf({ tab, routes, fields, params, alone }: Target, data: Record<string, unknown>): object {
  const own: object = { ...params, ...Object.fromEntries(fields.map((name) => [name, data[name]])) };
  const inner = routes.reduceRight(
    (below, screen, place) => ({ screen, initial: place ? !!alone : isLeftOut(tab), params: below }),
    own,
  );
  return { screen: tab, params: inner };
}
