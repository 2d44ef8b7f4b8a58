import { useList } from "../../../core/queries";
import type { Listed } from "../../../core/reads";
import type { Call } from "../../../core/request";
import { type PlaceList, schools } from "./application";
import type { Place } from "./records";

/** The lists of places for a role, two at most, with their rows. A list loads once `isWanted` says so. */
export function usePlaces(
  [first, second]: PlaceList[],
  callOf: (list: PlaceList) => Call<Listed<Place>>,
  isWanted: (list: PlaceList) => boolean = () => true,
) {
  const reads = [
    useList({ ...callOf(first ?? schools), enabled: !!first && isWanted(first) }),
    useList({ ...callOf(second ?? schools), enabled: !!second && isWanted(second) }),
  ];
  return [first, second].flatMap((list, index) => {
    const read = reads[index];
    return list && read ? [{ ...list, read, rows: read.data }] : [];
  });
}
