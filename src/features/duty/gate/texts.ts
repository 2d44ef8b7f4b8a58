import { formatDateTime } from "../../../helpers/dates";
import { capitalizeNames, withDashes } from "../../../helpers/text";
import type { GuestVisit, PatrolReport } from "./records";

const moment = (time?: string) => `pada ${formatDateTime(time, "dddd, DD MMMM YYYY HH:mm")}`;

export const visitTexts = (visit: GuestVisit) => ({
  title: capitalizeNames(withDashes`${visit.name} - ${visit.phone}`),
  lines: [
    withDashes`dari ${visit.organization}`,
    withDashes`mengunjungi ${visit.person_to_visit} untuk ${visit.purpose}`,
    moment(visit.visit),
    `di ${visit.school_name || visit.dormitory_name || "Yayasan / Kantor"}`,
    visit.created_by_name,
    moment(visit.created_on),
    withDashes`catatan : ${visit.message}`,
  ],
});

export const patrolTexts = (patrol: PatrolReport) => ({
  title: `Patroli di ${patrol.school_name || patrol.dormitory_name || patrol.other_place || ""}`,
  lines: [moment(patrol.reporting_date), withDashes`catatan : ${patrol.notes}`],
});
