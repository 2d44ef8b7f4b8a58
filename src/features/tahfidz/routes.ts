import type { Routes } from "../../components/page/routes";
import { capitalizeNames } from "../../helpers/text";

const load = () => import("./screens/Progress");

/** The parameters of the routes below are whole records. */
type Shown = { recitation?: { title: string; target_amount?: number } };
const titleOf = (params: object) => String((params as Shown).recitation?.title ?? "");
/** A target's title without the ending that the form has added. */
const shortTitle = (params: object) => titleOf(params).replace(/ \((?:Kitab|Ubudiyah): .*\)$/, "");
const amountOf = (params: object) => (params as Shown).recitation?.target_amount;

/** The screens about what pupils recite, for the ustadz who listens and for guardians. */
export const tahfidzRoutes = {
  hafalan_akademik: { load: () => import("./screens/Hafalan"), title: "Majelis Mengaji" },
  majelis_students: { load: () => import("./screens/Majelis"), title: ({ title = "" }) => title },
  hafalan_student_details: { load: () => import("./screens/StudentDetails"), title: "Target Mengaji" },
  add_hafalan_akademik: { load, title: (params) => capitalizeNames(titleOf(params)) },
  add_hafalan_kitab_akademik: {
    load,
    title: (params) => shortTitle(params) + (amountOf(params) ? ` - ${amountOf(params)} Bab` : ""),
  },
  add_hafalan_ubudiyah: { load, title: shortTitle },
} satisfies Routes;
