import type { Competence } from "./types";

/** Stands for a competence that isn't in the service's list. */
export const other: Competence = { id: "other", title: "Lainnya" };

const isSame = (one: Competence) => (another: Competence) => String(one.id) === String(another.id);
export const isIn = (chosen: Competence[], entry: Competence): boolean => chosen.some(isSame(entry));

/**
 * What is chosen after a tap on `entry`, or undefined if the user can't choose any more. "Lainnya" is never chosen
 * together with others.
 */
export function choose(chosen: Competence[], entry: Competence, most?: number): Competence[] | undefined {
  if (most === 1 || entry.id === other.id || isIn(chosen, other)) return [entry];
  if (most && chosen.length >= most) return undefined;
  return isIn(chosen, entry) ? without(chosen, entry) : [...chosen, entry];
}

export const without = (chosen: Competence[], entry: Competence) => chosen.filter((one) => !isSame(entry)(one));
