import { backend } from "../backend/app";

/** Sends something from somebody else's phone; the answer is the status. */
export async function sendAs(phone: string, path: string, body: object): Promise<number> {
  const { id, session } = backend.signIn(phone);
  const headers = { "X-User-ID": String(id), "X-Device-Session": session };
  const request = new Request(`http://services/${path}`, { method: "POST", headers, body: JSON.stringify(body) });
  return (await backend.fetch(request)).status;
}
