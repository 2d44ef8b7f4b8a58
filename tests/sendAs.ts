import { backend } from "../backend/app";

/** Sends a POST request as another user, such as a colleague. Gives the reply's HTTP status. */
export async function sendAs(phone: string, path: string, body: object): Promise<number> {
  const { id, session } = backend.signIn(phone);
  const headers = { "X-User-ID": String(id), "X-Device-Session": session };
  const request = new Request(`http://services/${path}`, { method: "POST", headers, body: JSON.stringify(body) });
  return (await backend.fetch(request)).status;
}
