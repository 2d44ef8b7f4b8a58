import { backend } from "../../backend/app";

/** Sends a recitation from somebody else's phone; the answer is the status. */
export async function sendAs(phone: string, path: string, body: object): Promise<number> {
  const { id, session } = backend.signIn(phone);
  const headers = { "X-User-ID": String(id), "X-Device-Session": session };
  const address = `http://services/academics/recitation/student/${path}`;
  return (await backend.fetch(new Request(address, { method: "POST", headers, body: JSON.stringify(body) }))).status;
}
