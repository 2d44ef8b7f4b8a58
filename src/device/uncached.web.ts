/** The browser's own option: services elsewhere would have to allow the header that phones send. */
export const uncached: RequestInit & { headers?: Record<string, string> } = { cache: "no-store" };
