import { backend, resetBackend } from "../../backend/app";
import { db } from "../../backend/state";
import { currentHeaders } from "../../src/core/headers";
import { clearUser, setAttendanceUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";

afterEach(resetBackend);

async function ask(path: string, headers: Record<string, string>, method = "GET", body?: object) {
  const request = new Request(`http://localhost${path}`, { headers, method, body: body && JSON.stringify(body) });
  return (await backend.fetch(request)).json();
}
const as = (phone: string) => {
  const { id, session } = backend.signIn(phone);
  return { "X-User-ID": String(id), "X-Device-Session": session };
};
const GATE = { "X-Device-Name": "Gerbang Utama" };
const [OWN, SHARED] = [3, 1];

test.each([
  ["a guardian sees no activity", "/academics/event/list/shared", "0812 0000 0201"],
  ["nor does a teacher see another's", `/academics/attendance/${OWN}/list`, "0812 0000 0203"],
  ["an unknown phone is no station", "/attendance/student/attendance/general?by_device_id=1", ""],
])("%s", async (_, path, phone) => {
  const headers = phone ? as(phone) : { "X-Device-Name": "HP" };
  expect(await ask(path, headers)).toMatchObject({ status_code: 403 });
});

test("a station marks the schools' activities, but nobody's own", async () => {
  const path = "/academics/e-attendance/attendances";
  const mark = (event_id: number) => ask(path, GATE, "POST", { event_id, nis: "20260001", status: "late" });
  expect(await mark(SHARED)).toMatchObject({ status: "success", data: { name: "Abdullah Hakim" } });
  expect(await mark(OWN)).toMatchObject({ status_code: 404 });
  expect(db.participants.filter(({ marks }) => Object.keys(marks).length)).toMatchObject([{ event: SHARED }]);
});

test("a station's requests name it after a restart and after the end of a session", () => {
  const named = { "X-Device-Name": "Gerbang Utama", "X-Device-Location": "Gerbang Timur" };
  store.dispatch(setAttendanceUser({ id: 1, name: "Gerbang Utama", location: "Gerbang Timur" }));
  expect(currentHeaders(store.getState().main)).toMatchObject(named);
  store.dispatch(clearUser());
  expect(store.getState().main.headers).toMatchObject(named);
  store.dispatch({ type: "auth/logout" });
});
