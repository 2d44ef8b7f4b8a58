/** For a request past the browser's cache. Without the header of phones, which each service would have to allow. */
export const uncached: RequestInit & { headers?: Record<string, string> } = { cache: "no-store" };
