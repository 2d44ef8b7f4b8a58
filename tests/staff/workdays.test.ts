import { backend, resetBackend } from "../../backend/app";
import { recordId } from "../../backend/applications";
import { db } from "../../backend/state";

afterEach(resetBackend);

const id = recordId(2, "teacher");
const inside = { "X-Lat": "-7.04991", "X-Long": "110.39" };
const outside = { "X-Lat": "-7.049637", "X-Long": "110.39" };
const choice = {
  type: "wfo",
  role: "teacher",
  teacher_id: id,
  school_id: 3,
  place_id: 1,
  selfie: "/assets/selfie.png",
};

function signIn(phone: string) {
  const { id, session } = backend.signIn(phone);
  return async (path: string, body?: object, position = {}) => {
    const headers = { "X-User-ID": String(id), "X-Device-Session": session, ...position };
    const init = { headers, method: body ? "POST" : "GET", body: body && JSON.stringify(body) };
    return (await backend.fetch(new Request(`http://localhost${path}`, init))).json();
  };
}

const days = "/academics/academic/teacher/attendance";

test("the service takes one check-in a day, inside the area, and another one only after a rejection", async () => {
  const ask = signIn("0812 0000 0202");
  const checkIn = (position: object) => ask(`${days}/checkin`, choice, position);
  expect(await checkIn(outside)).toMatchObject({ error_message: "Anda berada di luar area checkin." });
  expect(await checkIn(inside)).toMatchObject({ status: "success", data: { place: { name: "Gerbang Utama" } } });
  expect(await checkIn(inside)).toMatchObject({ error_message: "Anda sudah melakukan checkin hari ini." });
  const today = db.workdays.find(({ end_status }) => end_status === "starting");
  Object.assign(today ?? {}, { end_status: "rejected" });
  expect(await ask(`${days}/checkout`, { role: "teacher", teacher_id: id })).toMatchObject({ status: "success" });
  expect(await checkIn(inside)).toMatchObject({ status: "success" });
});

test("the service shows nobody the check-ins or the leave of another user", async () => {
  const ask = signIn("0812 0000 0203");
  expect(await ask(`${days}/history?teacher_id=${id}`)).toMatchObject({ status_code: 403 });
  expect(await ask("/attendance/employee/leaves?user_id=2")).toMatchObject({ status_code: 403 });
  expect(await ask("/attendance/employee/leave/delete?id=1")).toMatchObject({ status_code: 404 });
  expect(db.leaves).toHaveLength(1);
});
