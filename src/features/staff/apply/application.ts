import type { User } from "../../../core/records";
import { sameId } from "../../../helpers/choice";
import { isGeneralSchool, isMadrasah } from "../../../helpers/schools";
import type { Place, PlaceDecision, PlaceKind, RoleApplication, RoleVerification } from "./records";
import { placeNameOf } from "./remarks";
import { type ChosenPlace, isSamePlace } from "./usePlaceChoice";

/** A list of places from which the user chooses when they apply for a role. */
export interface PlaceList {
  /** The title of the list's tab, where a role has two lists. */
  name: "Sekolah" | "Madrasah" | "Asrama" | "Perpustakaan";
  kind: PlaceKind;
}

export const schools: PlaceList = { name: "Sekolah", kind: "schools" };
const madrasahs: PlaceList = { name: "Madrasah", kind: "schools" };
export const dormitories: PlaceList = { name: "Asrama", kind: "dormitories" };
export const buildings: PlaceList = { name: "Perpustakaan", kind: "buildings" };

const listsByRole: Record<string, PlaceList[]> = {
  ustadz: [],
  paramedic: [],
  employee: [],
  teacher: [schools, madrasahs],
  counsellor: [schools, madrasahs],
  picket: [schools, madrasahs],
  security: [schools, dormitories],
  laundry: [schools, dormitories],
  catering: [schools, dormitories],
  driver: [schools, dormitories],
  librarian: [buildings],
};

/** The lists of places for a role. For a role without lists the user applies without choosing a place. */
export const listsOf = (role: string): PlaceList[] => listsByRole[role] ?? [schools];

/** The user's application for a role. A teacher has one for schools and one for madrasahs: the list decides which. */
export const applicationIn = (
  applications: RoleVerification,
  role: string,
  list?: PlaceList,
): RoleApplication | undefined =>
  applications[role === "teacher" && list?.name === madrasahs.name ? "teacher_madrasa" : role];

export interface DecidedPlace extends ChosenPlace {
  entry: PlaceDecision;
}

/** The places for which the user has applied, each with the administrators' decision. */
export function decidedPlaces(application?: RoleApplication | null): DecidedPlace[] {
  const kinds: PlaceKind[] = ["schools", "dormitories", "buildings"];
  return kinds.flatMap((kind) =>
    (application?.verifications?.[kind] ?? []).map((entry) => ({
      kind,
      id: entry.school_id ?? entry.dormitory_id ?? entry.building_id ?? 0,
      name: placeNameOf(entry),
      level: entry.school_level,
      entry,
    })),
  );
}

interface Sending {
  role: string;
  user: User;
  /** All chosen places. `entry` is the decision on a place for which the user has applied before. */
  chosen: (ChosenPlace & { entry?: PlaceDecision })[];
  /** The role's lists of places, with their rows once they have loaded. */
  lists: (PlaceList & { rows?: Place[] })[];
}

export interface ApplicationBody {
  apply_role: string;
  school_id: number[];
  schools: (number | Place)[];
  dormitories: number[];
  building_list: number[];
}

/**
 * "all" if the user applies for every place of a kind, or if the role has no such places. The service may know more
 * places than the user has seen, so a list that hasn't loaded never counts as "all".
 */
export function extentOf(kind: PlaceKind, { chosen, lists }: Pick<Sending, "chosen" | "lists">): "all" | "one" {
  const isChosen = (place: Place) => chosen.some(isSamePlace({ ...place, kind }));
  const listsOfKind = lists.filter((list) => list.kind === kind);
  return listsOfKind.every(({ rows }) => rows?.length && rows.every(isChosen)) ? "all" : "one";
}

const undecided = ({ entry }: { entry?: PlaceDecision }) => !entry?.decision || entry.decision === "rejected";

function bodyOf({ role, user, chosen, lists }: Sending): ApplicationBody {
  const idsOf = (kind: PlaceKind) => chosen.filter((place) => place.kind === kind).map(({ id }) => id);
  const schools = chosen.filter((place) => place.kind === "schools" && undecided(place));
  const school_id = schools.map(({ id }) => id);
  const rows = lists.flatMap((list) => (list.kind === "schools" ? (list.rows ?? []) : []));
  // A rejected school is sent again, even if the user hasn't opened its list, so that its row is missing.
  const rowOf = ({ id, name, level }: Place) => rows.find((row) => sameId(row.id, id)) ?? { id, name, level };
  return {
    ...{ user_fullname: user.name, user_phone: user.phone, name: user.name, nip: "", nuptk: "" },
    ...{
      school_type: extentOf("schools", { chosen, lists }),
      dormitory_type: extentOf("dormitories", { chosen, lists }),
    },
    apply_role: role,
    school_id,
    schools: role === "picket" ? schools.map(rowOf) : school_id,
    dormitories: idsOf("dormitories"),
    building_list: idsOf("buildings"),
  };
}

/**
 * The requests by which the user applies. A teacher applies for schools and for madrasahs separately, so one of the two
 * requests may be without places.
 */
export function bodiesOf(sending: Sending): ApplicationBody[] {
  if (sending.role !== "teacher") return [bodyOf(sending)];
  const part = (role: string, list: PlaceList, belongs: (level?: string) => boolean) =>
    bodyOf({
      ...sending,
      role,
      chosen: sending.chosen.filter(({ level }) => belongs(level)),
      lists: sending.lists.filter(({ name }) => name === list.name),
    });
  return [part("teacher_madrasa", madrasahs, isMadrasah), part("teacher", schools, isGeneralSchool)];
}

export const isEmpty = ({ school_id, dormitories, building_list }: ApplicationBody): boolean =>
  school_id.length + dormitories.length + building_list.length === 0;
