import type { User } from "../../../core/records";
import { isGeneralSchool, isMadrasah } from "../../../helpers/schools";
import type { Place, PlaceDecision, PlaceKind, RoleApplication, RoleVerification } from "./records";
import { placeNameOf } from "./remarks";
import type { ChosenPlace } from "./usePlaceChoice";

/** One of the lists that a role's places are chosen from. */
export interface PlaceList {
  /** Its tab, where a role has two lists. */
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

/** A role without lists is asked for as such. */
export const listsOf = (role: string): PlaceList[] => listsByRole[role] ?? [schools];

/** What was asked for in a role, as far as it belongs to one of its lists. */
export const applicationIn = (all: RoleVerification, role: string, list?: PlaceList): RoleApplication | undefined =>
  all[role === "teacher" && list?.name === madrasahs.name ? "teacher_madrasa" : role];

export interface DecidedPlace extends ChosenPlace {
  entry: PlaceDecision;
}

/** The places that somebody has asked for, with what became of it. */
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
  /** Everything chosen, with the decisions on what was asked for before. */
  chosen: (ChosenPlace & { entry?: PlaceDecision })[];
  /** The lists that the role chooses from, with their rows once they have loaded. */
  lists: (PlaceList & { rows?: Place[] })[];
}

export interface ApplicationBody {
  apply_role: string;
  school_id: number[];
  schools: (number | Place)[];
  dormitories: number[];
  building_list: number[];
}

/** Says "all" only of lists that are there and chosen to the last row: it may mean more places than anybody has seen. */
export function extentOf(kind: PlaceKind, { chosen, lists }: Pick<Sending, "chosen" | "lists">): "all" | "one" {
  const isChosen = ({ id }: Place) => chosen.some((one) => one.kind === kind && one.id === id);
  const own = lists.filter((list) => list.kind === kind);
  return own.every(({ rows }) => rows?.length && rows.every(isChosen)) ? "all" : "one";
}

const undecided = ({ entry }: { entry?: PlaceDecision }) => !entry?.decision || entry.decision === "rejected";

function bodyOf({ role, user, chosen, lists }: Sending): ApplicationBody {
  const idsOf = (kind: PlaceKind) => chosen.filter((one) => one.kind === kind).map(({ id }) => id);
  const asked = chosen.filter((one) => one.kind === "schools" && undecided(one));
  const school_id = asked.map(({ id }) => id);
  const rows = lists.flatMap((list) => (list.kind === "schools" ? (list.rows ?? []) : []));
  // A rejected one may be of a list that wasn't opened.
  const rowOf = ({ id, name, level }: Place) => rows.find((row) => row.id === id) ?? { id, name, level };
  return {
    ...{ user_fullname: user.name, user_phone: user.phone, name: user.name, nip: "", nuptk: "" },
    ...{
      school_type: extentOf("schools", { chosen, lists }),
      dormitory_type: extentOf("dormitories", { chosen, lists }),
    },
    apply_role: role,
    school_id,
    schools: role === "picket" ? asked.map(rowOf) : school_id,
    dormitories: idsOf("dormitories"),
    building_list: idsOf("buildings"),
  };
}

/** What is sent for a choice. A teacher's schools and madrasahs are asked for one by one; one of the two may be empty. */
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
