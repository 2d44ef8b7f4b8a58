import { useRef, useState } from "react";
import { useQuery } from "../../../core/queries";
import { firstKind, type Place, type PlaceKind, placeOf } from "./place";
import type { PlaceFields } from "./records";
import { officer } from "./requests";

/**
 * The place in an entry's form. The form of a new round begins with the kind of place where the officer works, unless
 * the user has already chosen another.
 */
export function usePlace(elsewhere: "office" | "other", entry?: PlaceFields) {
  const read = useQuery(officer());
  const [opened] = useState<Partial<Place>>(() => (entry ? placeOf(entry, elsewhere) : {}));
  const [chosen, setChosen] = useState(opened);
  const ownKind = useRef<PlaceKind>(undefined);
  if (read.data && elsewhere === "other") ownKind.current ??= firstKind(read.data);
  return {
    place: { kind: ownKind.current ?? elsewhere, ...chosen } as Place,
    isChanged: chosen !== opened,
    change: (part: Partial<Place>) => setChosen((before) => ({ ...before, ...part })),
    read,
    choices: {
      school: (read.data?.schools ?? []).map(({ school_id: id, school_name: name }) => ({ id, name })),
      dormitory: (read.data?.dormitories ?? []).map(({ dormitory_id: id, dormitory_name: name }) => ({ id, name })),
    },
  };
}
