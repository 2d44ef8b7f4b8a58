import { patrolBody, type Round, roundObstacle } from "../../src/features/duty/gate/patrol";
import { type Place, placeBody, placeOf } from "../../src/features/duty/gate/place";
import type { ShuttleRun } from "../../src/features/duty/records";
import { runTexts } from "../../src/features/duty/shuttle/history";

const school = { id: 3, name: "SMA Baitul Vanora" };
const dormitory = { id: 1, name: "Asrama Al-Farabi" };
const atSchool = { school_id: 3, school_name: school.name, dormitory_id: null, dormitory_name: null };
const atDormitory = { school_id: null, school_name: null, dormitory_id: 1, dormitory_name: dormitory.name };
const nowhere = { school_id: null, school_name: null, dormitory_id: null, dormitory_name: null };

test.each<[Place["kind"], object]>([
  ["school", atSchool],
  ["dormitory", atDormitory],
  ["office", nowhere],
])("of all that was chosen, only what belongs to the kind %s is sent", (kind, body) => {
  expect(placeBody({ kind, school, dormitory })).toEqual(body);
});

test.each([
  ["school", atSchool],
  ["dormitory", { ...atSchool, ...atDormitory, school_id: 3 }],
  ["other", nowhere],
  ["other", {}],
])("a kept entry opens at its %s", (kind, entry) => {
  expect(placeOf(entry, "other").kind).toBe(kind);
});

const round: Round = { moment: new Date("2026-12-02T00:30"), other_place: "Parkiran", files: ["a"], notes: "Aman" };

test.each<[string | undefined, Partial<Round>, Place]>([
  ["Pilih sekolah terlebih dahulu", { files: [], notes: "" }, { kind: "school", dormitory }],
  ["Pilih asrama terlebih dahulu", {}, { kind: "dormitory", school }],
  ["Isi lokasi patroli terlebih dahulu", { other_place: "", files: [] }, { kind: "other" }],
  ["Isi bukti patroli minimal 1 foto.", { files: [], notes: "" }, { kind: "school", school }],
  ["Isi catatan terlebih dahulu", { notes: "" }, { kind: "other" }],
  [undefined, { notes: " ", other_place: "" }, { kind: "school", school }],
])("the message about a round names its first fault: %s", (told, changes, place) => {
  expect(roundObstacle({ ...round, ...changes }, place)).toBe(told);
});

test("a round after midnight goes in UTC with its local day", () => {
  expect(patrolBody(round, { kind: "school", school })).toEqual({
    ...{ notes: "Aman", files: ["a"], other_place: "Parkiran", ...atSchool },
    reporting_date: "2026-12-01T17:30:00.000Z",
    ...{ reporting_day: "02", reporting_month: "12", reporting_year: "2026" },
  });
});

const students = ["success", "fail", "success"].map((status, id) => ({ id, status }));

test.each<[Partial<ShuttleRun>, string, string | undefined]>([
  [
    { status_type: "sent", created_on: "2026-12-23 06:10:00", students },
    "Pengantaran pada 23-12-2026 06:10",
    "2 dari 3 Santri berhasil diantar.",
  ],
  [{ status_type: "picked_up" }, "Penjemputan", undefined],
  [{ created_on: "2026-12-23 06:10:00" }, "pada 23-12-2026 06:10", undefined],
])("a drive's missing fields are left out", (run, title, served) => {
  expect(runTexts({ id: 1, ...run })).toEqual({ title, served });
});
