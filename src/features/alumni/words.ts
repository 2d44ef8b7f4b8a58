/** Joins the parts to one text, and skips empty ones: services send nothing for what they don't know. */
export const words = (...parts: (string | number | null | undefined)[]) => parts.filter(Boolean).join(" ");
