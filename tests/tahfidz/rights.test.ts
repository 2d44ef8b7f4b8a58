import { backend } from "../../backend/app";
import { db } from "../../backend/state";

const send = async (phone: string, path: string, body: object): Promise<number> => {
  const { id, session } = backend.signIn(phone);
  const headers = { "X-User-ID": String(id), "X-Device-Session": session };
  const request = new Request(`http://services/academics/recitation/student/${path}`, {
    method: "POST",
    headers,
    body: JSON.stringify(body),
  });
  return (await backend.fetch(request)).status;
};

const [ahmad, dewi, siti, wahyu] = ["0812 0000 0202", "0812 0000 0203", "0812 0000 0201", "0812 0000 0214"];
const hafidz = { student_id: 63, student_nis: "20260063" };

test("only a pupil's ustadz writes, and only staff and accepted guardians read", async () => {
  db.recitations.majelis.push({ id: 1, user: 2, majlis_name: "Subuh", topics: [] });
  db.recitations.members.push({ id: 1, majlis: 1, student: 63 });
  const target = { ...hafidz, topic_id: 1, title: "Juz Dua" };
  expect(await send(ahmad, "v2", target)).toBe(200);
  expect(await send(dewi, "v2", target)).toBe(403);
  expect(await send(siti, "v2", target)).toBe(403);
  expect(await send(dewi, "list/v2?topic_id=1", hafidz)).toBe(200);
  expect(await send(siti, "parent/list/v2?topic_id=1", hafidz)).toBe(200);
  expect(await send(siti, "list/v2?topic_id=1", hafidz)).toBe(403);
  expect(await send(wahyu, "parent/list/v2?topic_id=1", hafidz)).toBe(403);
});
