/** One text of all that is known; services send nothing for what they don't know. */
export const words = (...all: (string | number | null | undefined)[]) => all.filter(Boolean).join(" ");
