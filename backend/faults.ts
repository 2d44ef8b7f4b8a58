import type { Context, Next } from "hono";
import { refusal } from "./answers";

/**
 * What can go wrong with the next request: the service refuses it; a gateway answers with its own error page; or the
 * change is made and the reply is lost, on its way or, when the line is cut, before it: browsers then ask again at once.
 * Or the change is made, and the service breaks down over what follows or takes too long, and answers with an error of its own.
 * A slow one makes it when whoever has asked waits no longer.
 */
export type Fault = "refuse" | "break" | "lose" | "cut" | "crash" | "timeout" | "slow";
interface Arranged {
  method: string;
  path: string;
  fault: Fault;
  message: string;
}

let arranged: Arranged[] = [];
const lost = new WeakMap<Request, Fault>();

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
  letCache(false);
};

export async function misbehave(c: Context, proceed: Next) {
  const found = arranged.find(({ method, path }) => c.req.method === method && c.req.path.endsWith(path));
  arranged = arranged.filter((other) => other !== found);
  if (found?.fault === "refuse") return refusal(c, found.message, 400);
  if (found?.fault === "break") return c.html("<html><body><h1>502 Bad Gateway</h1></body></html>", 502);
  if (found?.fault === "slow") await new Promise((go) => setTimeout(go, 70_000));
  await proceed();
  if (cacheable) c.res.headers.set("Cache-Control", "max-age=600");
  if (found?.fault === "crash" || found?.fault === "timeout")
    c.res = refusal(c, "Terjadi kesalahan pada layanan.", found.fault === "crash" ? 500 : 504);
  else if (found && found.fault !== "slow") lost.set(c.req.raw, found.fault);
}

/** What has become of a request's reply, if it doesn't arrive. */
export const lossOf = (request: Request) => lost.get(request);
