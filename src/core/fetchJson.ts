/** On a dead connection a phone may wait for ever. */
const PATIENCE = 60_000;

/** Sends once. Without `reply` none came in time, or none that is JSON. */
export async function fetchJson(
  address: string,
  init?: RequestInit,
): Promise<{ httpStatus?: number; reply?: unknown }> {
  const control = new AbortController();
  // Files take their time.
  const timer = setTimeout(() => control.abort(), init?.body instanceof FormData ? 10 * PATIENCE : PATIENCE);
  let httpStatus: number | undefined;
  try {
    const response = await fetch(address, { ...init, signal: control.signal });
    httpStatus = response.status;
    return { httpStatus, reply: await response.json() };
  } catch {
    return { httpStatus };
  } finally {
    clearTimeout(timer);
  }
}
