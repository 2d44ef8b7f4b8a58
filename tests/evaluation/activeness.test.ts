import { changedReport, judgementOf, reportOf } from "../../src/features/evaluation/lesson/activeness";
import type { ActivenessReport } from "../../src/features/evaluation/lesson/records";

const report: ActivenessReport = {
  ...{ student_id: 49, school_id: 2, class_id: 201, period_id: 1, course_id: 1 },
  value: "-80",
  perform: "passive",
  remarks: "Mengantuk",
  attendance_activity_date: "2026-12-01",
  session: 2,
};

test.each([
  ["a pupil without a report", { perform: "passive" }, { perform: "passive", score: undefined }],
  ["a report of 0", { report: { ...report, value: 0 } }, { perform: "active", score: undefined }],
  ["a row of the ranking", report, { perform: "passive", score: 80, remarks: "Mengantuk" }],
  ["a pupil whose report says otherwise", { perform: "active", report }, { perform: "passive", score: 80 }],
] as const)("%s begins like this", (_, student, judgement) => {
  expect(judgementOf(student)).toMatchObject(judgement);
});

test("a change keeps the day of the lesson, and loses the minus sign", () => {
  const held = reportOf({ report }) as ActivenessReport;
  expect(changedReport(held, judgementOf({ report }))).toMatchObject({
    student: { id: 49 },
    value: 80,
    attendance_activity_date: "2026-12-01",
    session: 2,
  });
});
