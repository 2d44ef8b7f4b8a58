import type { LeaveParams } from "../records";
import type { StaffLeave } from "./records";

/** Where leave is asked for: one place, or nowhere in particular. It travels with the request. */
export type Target = Partial<
  Pick<StaffLeave, "school_id" | "school_name" | "dormitory_id" | "dormitory_name" | "building_id" | "building_name">
>;

/** The lists of places, in the order in which requests are sent, with the word that the fields of a target begin with. */
const words = { schools: "school", dormitories: "dormitory", buildings: "building" } as const;

export type PlaceList = keyof typeof words;
const lists = Object.keys(words) as PlaceList[];

/** Ids, each list in the order of choosing. */
export type Chosen = Record<PlaceList, number[]>;
export const nothing: Chosen = { schools: [], dormitories: [], buildings: [] };

/** Where the user works. */
export const optionsOf = (params: LeaveParams, list: PlaceList) =>
  ((params[list] ?? []) as Target[]).map((place) => ({
    id: Number(place[`${words[list]}_id`]),
    name: place[`${words[list]}_name`] ?? "",
  }));

export const hasOptions = (params: LeaveParams) => lists.some((list) => optionsOf(params, list).length > 0);

/** One request goes to each of these. */
export const targetsOf = (params: LeaveParams, chosen: Chosen): Target[] =>
  lists.flatMap((list) => {
    const options = new Map(optionsOf(params, list).map(({ id, name }) => [id, name]));
    return chosen[list].map((id) => ({ [`${words[list]}_id`]: id, [`${words[list]}_name`]: options.get(id) }));
  });

/** Takes back the choice of one place. */
export function without(chosen: Chosen, target: Target): Chosen {
  const left = (list: PlaceList) => chosen[list].filter((id) => id !== target[`${words[list]}_id`]);
  return { schools: left("schools"), dormitories: left("dormitories"), buildings: left("buildings") };
}

/** Of a leave that was asked for before. */
export function targetOf(leave: StaffLeave): Target {
  const { school_id, school_name, dormitory_id, dormitory_name, building_id, building_name } = leave;
  return { school_id, school_name, dormitory_id, dormitory_name, building_id, building_name };
}

export const nameOf = ({ school_name, dormitory_name, building_name }: Target): string =>
  school_name || dormitory_name || building_name || "";
