import { formatDateTime } from "../../../helpers/dates";
import { capitalizeNames, line } from "../../../helpers/text";
import type { GuestVisit, PatrolReport } from "./records";

const moment = (time?: string) => `pada ${formatDateTime(time, "dddd, DD MMMM YYYY HH:mm")}`;

export const visitTexts = (visit: GuestVisit) => ({
  title: capitalizeNames(line`${visit.name} - ${visit.phone}`),
  lines: [
    line`dari ${visit.organization}`,
    line`mengunjungi ${visit.person_to_visit} untuk ${visit.purpose}`,
    moment(visit.visit),
    `di ${visit.school_name || visit.dormitory_name || "Yayasan / Kantor"}`,
    visit.created_by_name,
    moment(visit.created_on),
    line`catatan : ${visit.message}`,
  ],
});

export const patrolTexts = (patrol: PatrolReport) => ({
  title: `Patroli di ${patrol.school_name || patrol.dormitory_name || patrol.other_place || ""}`,
  lines: [moment(patrol.reporting_date), line`catatan : ${patrol.notes}`],
});
