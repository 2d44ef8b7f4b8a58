import type { Context, Next } from "hono";
import { db } from "./state";

/**
 * A browser repeats a request by itself when the line breaks before the reply. The same key from the same user means the
 * same request: it gets the first reply, also while that is being worked out, and changes nothing.
 */
export async function answerOnce(c: Context, proceed: Next) {
  const key = c.req.header("Idempotency-Key");
  if (!key) return proceed();
  // They may have signed in anew meanwhile.
  const sender = `${db.sessions.get(c.req.header("X-Device-Session") ?? "")} ${key}`;
  const first = db.answers.get(sender);
  if (first) return (await first).clone();
  const answer = proceed().then(() => c.res.clone());
  db.answers.set(sender, answer);
  await answer;
}
