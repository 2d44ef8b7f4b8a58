import { getMonthsBeetwenDate } from "../../src/features/guardian/scores/periods";
import type { ReportData } from "../../src/features/guardian/scores/records";
import { monthlySections, yearlySections } from "../../src/features/guardian/scores/sections";

test.each([
  ["2026-07-17", "2026-12-20", "07 08 09 10 11 12"],
  ["2026-07-20", "2026-12-15", "07 08 09 10 11 12"],
  ["2026-11-30", "2027-02-01", "11 12 01 02"],
  ["2026-01-31", "2027-01-01", "01 02 03 04 05 06 07 08 09 10 11 12 01"],
  ["2026-07-17", undefined, ""],
  ["besok", "2026-12-20", ""],
])("the months from %s to %s", (start, end, months) => {
  const found = getMonthsBeetwenDate(start, end);
  expect(found.map((month) => month.slice(5)).join(" ")).toBe(months);
});

const nothing = jest.fn();
/** The rows of one section, each as "title: score (second line)". */
function rowsOf(title: string, data: Partial<ReportData>, programScores = {}) {
  const input = { data, programScores, describe: nothing, openCourses: nothing };
  const section = [...monthlySections(input), ...yearlySections(input)].find((one) => one.title === title);
  return (section?.rows?.() ?? []).map(({ title, score, kkm }) => `${title}: ${score}${kkm ? ` (${kkm})` : ""}`);
}

const items = [1, 2, 3, 4].map((program_id) => ({ program_id, program_name: `P${program_id}` }));
const programs = { items, current_page: 0, total_pages: 1 };
const course = { Pengetahuan: { result: 78 } };

test.each<[string, Partial<ReportData>, string[]]>([
  ["Ketidakhadiran Kelas", {}, ["Sakit: 0 hari", "Izin: 0 hari", "Tanpa Keterangan: 0 hari"]],
  [
    "Ketidakhadiran Kelas",
    { absences: { sick: "2", excused: 0 } },
    ["Sakit: 2 hari", "Izin: 0 hari", "Tanpa Keterangan: 0 hari"],
  ],
  [
    "Keaktifan Kelas",
    {
      activeness: {
        courses: [
          { course_name: "Fikih", score: "", ranking: "-" },
          { course_name: "Tafsir", score: 0, ranking: 3 },
        ],
      },
    },
    ["Fikih: -", "Tafsir: 0 (Ranking 3)"],
  ],
  // The row of courses without a group is named after the first of them.
  [
    "Pengetahuan dan Keterampilan",
    { report: { competency: { "Pengetahuan & Keterampilan": { Umum: { Fikih: course }, null: { Sunda: course } } } } },
    ["Umum: undefined", ": Sunda"],
  ],
  ["Ekstra Kurikuler", { programs }, ["P1: 85", "P2: --", "P3: --", "P4: --"]],
])("%s of %j", (title, data, rows) => {
  expect(rowsOf(title, data, { 1: { value: "85" }, 2: { value: 0 }, 3: null })).toEqual(rows);
});
