import type { Context, Next } from "hono";
import { db } from "./state";

/**
 * Answers a repeated request with the first one's reply, and changes nothing. Browsers repeat a request by themselves
 * when the connection breaks before the reply. The application repeats a payment or a new entry whose reply was lost.
 * Both send the first request's key again. If the first request is still being handled, the repetition waits for its
 * reply.
 */
export async function answerOnce(c: Context, proceed: Next) {
  const key = c.req.header("Idempotency-Key");
  if (!key) return proceed();
  // The user's id and not the session's: the user may have signed in again before the repetition.
  const request = `${db.sessions.get(c.req.header("X-Device-Session") ?? "")} ${key}`;
  const first = db.answers.get(request);
  if (first) return (await first).clone();
  const answer = proceed().then(() => c.res.clone());
  db.answers.set(request, answer);
  await answer;
}
