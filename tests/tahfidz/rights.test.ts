import { db } from "../../backend/state";
import { sendAs } from "../sendAs";

const [ahmad, dewi, siti, wahyu] = ["0812 0000 0202", "0812 0000 0203", "0812 0000 0201", "0812 0000 0214"];
const targets = "academics/recitation/student";
const hafidz = { student_id: 63, student_nis: "20260063" };

test("only a pupil's ustadz writes, and only staff and accepted guardians read", async () => {
  db.recitations.majelis.push({ id: 1, user: 2, majlis_name: "Subuh", topics: [] });
  db.recitations.members.push({ id: 1, majlis: 1, student: 63 });
  const target = { ...hafidz, topic_id: 1, title: "Juz Dua" };
  expect(await sendAs(ahmad, `${targets}/v2`, target)).toBe(200);
  expect(await sendAs(dewi, `${targets}/v2`, target)).toBe(403);
  expect(await sendAs(siti, `${targets}/v2`, target)).toBe(403);
  expect(await sendAs(dewi, `${targets}/list/v2?topic_id=1`, hafidz)).toBe(200);
  expect(await sendAs(siti, `${targets}/parent/list/v2?topic_id=1`, hafidz)).toBe(200);
  expect(await sendAs(siti, `${targets}/list/v2?topic_id=1`, hafidz)).toBe(403);
  expect(await sendAs(wahyu, `${targets}/parent/list/v2?topic_id=1`, hafidz)).toBe(403);
});
