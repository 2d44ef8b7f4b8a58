import type { LeaveParams } from "../records";
import type { StaffLeave } from "./records";

/** The place at which the user asks for leave, as fields of the request. Empty if the user works at no place. */
export type Target = Partial<
  Pick<StaffLeave, "school_id" | "school_name" | "dormitory_id" | "dormitory_name" | "building_id" | "building_name">
>;

/** The kinds of places, in the order of their requests. Each has the word with which its fields begin. */
const prefixes = { schools: "school", dormitories: "dormitory", buildings: "building" } as const;

export type PlaceList = keyof typeof prefixes;
const lists = Object.keys(prefixes) as PlaceList[];

/** The ids of the chosen places, in the order in which the user has chosen them. */
export type Chosen = Record<PlaceList, number[]>;
export const nothing: Chosen = { schools: [], dormitories: [], buildings: [] };

/** The places of one kind where the user works. */
export const optionsOf = (params: LeaveParams, list: PlaceList) =>
  ((params[list] ?? []) as Target[]).map((place) => ({
    id: Number(place[`${prefixes[list]}_id`]),
    name: place[`${prefixes[list]}_name`] ?? "",
  }));

export const hasOptions = (params: LeaveParams) => lists.some((list) => optionsOf(params, list).length > 0);

/** The chosen places. The form sends a request for each. */
export const targetsOf = (params: LeaveParams, chosen: Chosen): Target[] =>
  lists.flatMap((list) => {
    const options = new Map(optionsOf(params, list).map(({ id, name }) => [id, name]));
    return chosen[list].map((id) => ({ [`${prefixes[list]}_id`]: id, [`${prefixes[list]}_name`]: options.get(id) }));
  });

/** The choice without one of its places. */
export function without(chosen: Chosen, target: Target): Chosen {
  const left = (list: PlaceList) => chosen[list].filter((id) => id !== target[`${prefixes[list]}_id`]);
  return { schools: left("schools"), dormitories: left("dormitories"), buildings: left("buildings") };
}

/** The place of an earlier request. */
export function targetOf(leave: StaffLeave): Target {
  const { school_id, school_name, dormitory_id, dormitory_name, building_id, building_name } = leave;
  return { school_id, school_name, dormitory_id, dormitory_name, building_id, building_name };
}

export const nameOf = ({ school_name, dormitory_name, building_name }: Target): string =>
  school_name || dormitory_name || building_name || "";
