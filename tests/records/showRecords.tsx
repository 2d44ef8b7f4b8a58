import { fireEvent, screen } from "@testing-library/react-native";
import { backend } from "../../backend/app";
import { db } from "../../backend/state";
import type { User } from "../../src/core/records";
import type { StudentRecord } from "../../src/features/records";
import { achievementRoutes, recordRoutes } from "../../src/features/records/routes";
import { press, showScreen } from "../showScreen";

const routes = { ...recordRoutes, ...achievementRoutes };
export type RecordRoute = Extract<keyof typeof routes, `add_${string}`>;

/** Opens the staff's screen with one kind of record about a pupil. */
export function showRecords(route: RecordRoute, phone: string, student: number, changes?: Partial<User>): void {
  const { initialParams, ...row } = routes[route];
  const data = db.students.find(({ id }) => id === student);
  showScreen({ [route]: { ...row, initialParams: { ...initialParams, data } } }, phone, changes);
}

export const tap = async (label: string | RegExp) => fireEvent.press(await screen.findByLabelText(label));

/** Types the texts into the fields with these labels. */
export async function write(texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) fireEvent.changeText(await screen.findByLabelText(label), text);
}

/** Chooses the current time in the date field that is still empty. */
export async function chooseNow() {
  await tap(/Pilih Tanggal dan Waktu$/);
  await press("Pilih");
}

/** The records that the service sends to this user. */
export async function readsAs(phone: string, path: string): Promise<StudentRecord[]> {
  const { id, session = "" } = backend.signIn(phone);
  const headers = { "X-User-ID": String(id), "X-Device-Session": session };
  const reply = await backend.fetch(new Request(`http://localhost/academics/${path}`, { headers }));
  return (await reply.json()).data.items;
}
