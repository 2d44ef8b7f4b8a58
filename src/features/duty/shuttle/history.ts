import { formatDateTime } from "../../../helpers/dates";
import { BRANCH_STUDENT_TYPE } from "../../../settings/app";
import type { ShuttleRun } from "../records";

const words: Record<string, { run: string; done: string } | undefined> = {
  picked_up: { run: "Penjemputan", done: "dijemput" },
  sent: { run: "Pengantaran", done: "diantar" },
};

/** Says when a run was, and how many pupils it served. What the service doesn't tell is left out. */
export function runTexts({ status_type = "", created_on, students }: ShuttleRun): { title?: string; served?: string } {
  const { run, done } = words[status_type] ?? {};
  const time = formatDateTime(created_on, "DD-MM-YYYY HH:mm");
  const served = students?.filter(({ status }) => status === "success").length;
  return {
    title: [run, time && `pada ${time}`].filter(Boolean).join(" "),
    served: students && `${served} dari ${students.length} ${BRANCH_STUDENT_TYPE} berhasil ${done ?? ""}.`,
  };
}
