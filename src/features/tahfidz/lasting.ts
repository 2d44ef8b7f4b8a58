/**
 * For what is read on the way, such as a pupil's targets: what was seen before shows again at once, also without a signal,
 * for as long as its reader stays signed in.
 */
export const lasting = { cacheTime: Number.POSITIVE_INFINITY, showError: false } as const;
