/** For a request past the browser's cache. Phones also send a header, which each service would have to allow here. */
export const uncached: RequestInit & { headers?: Record<string, string> } = { cache: "no-store" };
