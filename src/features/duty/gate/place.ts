import type { Part } from "../../../helpers/merge";
import type { PlaceFields } from "./records";
import type { Entry, SecurityOfficer } from "./requests";

interface Choice {
  id: number | string;
  name: string;
}

export type PlaceKind = "office" | "school" | "dormitory" | "other";

/**
 * The place that the user has chosen. Only the school or the dormitory that belongs to `kind` is sent. The other one
 * stays here, in case the user changes the kind back.
 */
export interface Place {
  kind: PlaceKind;
  school?: Choice;
  dormitory?: Choice;
}

const choiceOf = (id?: number | string | null, name?: string | null) => (id ? { id, name: name ?? "" } : undefined);

/** The place of an entry. `elsewhere` is the kind for an entry without a school and a dormitory. */
export function placeOf(entry: PlaceFields, elsewhere: PlaceKind): Place {
  const school = choiceOf(entry.school_id, entry.school_name);
  const dormitory = choiceOf(entry.dormitory_id, entry.dormitory_name);
  return { kind: dormitory ? "dormitory" : school ? "school" : elsewhere, school, dormitory };
}

export function placeBody({ kind, ...chosen }: Place): Required<PlaceFields> {
  const school = kind === "school" ? chosen.school : undefined;
  const dormitory = kind === "dormitory" ? chosen.dormitory : undefined;
  return {
    school_id: school?.id ?? null,
    school_name: school?.name ?? null,
    dormitory_id: dormitory?.id ?? null,
    dormitory_name: dormitory?.name ?? null,
  };
}

/** The place as a part of an entry that two officers may have changed at the same time. */
export const placePart: Part<Entry> = {
  of: ["school_id", "school_name", "dormitory_id", "dormitory_name", "other_place"],
  says: (entry) => `Lokasi: ${entry.school_name || entry.dormitory_name || entry.other_place || "Yayasan/Kantor"}`,
};

/** Asks for the school or the dormitory if only the kind of place was chosen. */
export function placeObstacle({ kind, school, dormitory }: Place): string | undefined {
  if (kind === "school" && !school) return "Pilih sekolah terlebih dahulu";
  return kind === "dormitory" && !dormitory ? "Pilih asrama terlebih dahulu" : undefined;
}

/** The kind of place that a new round begins with: one where the officer works. */
export const firstKind = ({ schools, dormitories }: SecurityOfficer): PlaceKind =>
  schools?.length ? "school" : dormitories?.length ? "dormitory" : "other";
