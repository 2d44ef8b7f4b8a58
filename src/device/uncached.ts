/** Keeps a reply out of the phone's cache, and an older one out of the answer. The phone's network reads headers alone. */
export const uncached: RequestInit & { headers?: Record<string, string> } = {
  headers: { "Cache-Control": "no-store" },
};
