/** The titles of the homeroom routes. This file loads when the application starts, so it imports only what is small. */

import { monthsArr } from "../../../helpers/dates";
import { withDashes } from "../../../helpers/text";
import type { HomeroomClass, LksEvaluation } from "./records";

export const getEvaluationTitle = ({ score_for, ...of }: LksEvaluation): string =>
  score_for === "monthly"
    ? withDashes`Penilaian ${monthsArr[Number(of.period_month)] ?? ""} ${of.period_year}`
    : withDashes`Penilaian Periode ${of.period_year_start}/${of.period_year_end} ${of.period_semester}`;

type Params = object & { homeroom?: unknown; type?: unknown; initialData?: unknown };

const classNameOf = ({ homeroom }: Params) => (homeroom as HomeroomClass | undefined)?.class_name ?? "";

export const classTitle = (params: Params) => `Perwalian kelas ${classNameOf(params)}`;
export const studentsTitle = (params: Params) =>
  `${params.type === "notes" ? "Catatan Raport" : "Penilaian LKS"} ${classNameOf(params)}`;
export const evaluationTitle = ({ initialData }: Params) =>
  initialData ? getEvaluationTitle(initialData as LksEvaluation) : "Buat Penilaian LKS";
