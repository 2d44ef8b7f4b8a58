/** Browsers can't make a text smaller to fit, so the amount wraps. */
export const shrinks = {};
