import type { Context, Next } from "hono";
import { refusal } from "./answers";

/**
 * What can go wrong with the next request: the service refuses it; a gateway answers with its own error page; or the
 * change is made and the reply is lost, either for good or, when the line is cut, once: browsers then ask again.
 */
export type Fault = "refuse" | "break" | "lose" | "cut";
interface Arranged {
  method: string;
  path: string;
  fault: Fault;
  message: string;
}

let arranged: Arranged[] = [];
/** Keys of requests whose repetitions get no reply either. */
const silenced = new Set<string>();
const lost = new WeakSet<Request>();

/** Arranges one failure of the next request whose path ends as given. */
export const next = (method: string, path: string, fault: Fault, message = "Permintaan ditolak."): void => {
  arranged.push({ method, path, fault, message });
};

/** Whether every reply may be kept by whoever hears it, as some services and gateways allow. */
let cacheable = false;
export const letCache = (allowed: boolean): void => {
  cacheable = allowed;
};

export const clearFaults = () => {
  arranged = [];
  silenced.clear();
  letCache(false);
};

export async function misbehave(c: Context, proceed: Next) {
  const key = c.req.header("Idempotency-Key") ?? "";
  const found = arranged.find(({ method, path }) => c.req.method === method && c.req.path.endsWith(path));
  arranged = arranged.filter((other) => other !== found);
  if (found?.fault === "refuse") return refusal(c, found.message, 400);
  if (found?.fault === "break") return c.html("<html><body><h1>502 Bad Gateway</h1></body></html>", 502);
  if (found?.fault === "lose" && key) silenced.add(key);
  await proceed();
  if (cacheable) c.res.headers.set("Cache-Control", "max-age=600");
  if (found || silenced.has(key)) lost.add(c.req.raw);
}

export const isLost = (request: Request) => lost.has(request);
