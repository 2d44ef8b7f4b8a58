import type { Context, Next } from "hono";
import { refusal } from "./answers";

/**
 * What can go wrong with the next request: the service refuses it; a gateway answers with its own error page; or the
 * change is made and the reply is lost.
 */
export type Fault = "refuse" | "break" | "lose";
interface Arranged {
  method: string;
  path: string;
  fault: Fault;
  message: string;
}

let arranged: Arranged[] = [];
const lost = new WeakSet<Request>();

/** Arranges one failure of the next request whose path ends as given. */
export const next = (method: string, path: string, fault: Fault, message = "Permintaan ditolak."): void => {
  arranged.push({ method, path, fault, message });
};

export const clearFaults = () => {
  arranged = [];
};

export async function misbehave(c: Context, proceed: Next) {
  const found = arranged.find(({ method, path }) => c.req.method === method && c.req.path.endsWith(path));
  if (!found) return proceed();
  arranged = arranged.filter((other) => other !== found);
  if (found.fault === "refuse") return refusal(c, found.message, 400);
  if (found.fault === "break") return c.html("<html><body><h1>502 Bad Gateway</h1></body></html>", 502);
  await proceed();
  lost.add(c.req.raw);
}

export const isLost = (request: Request) => lost.has(request);
