import { useRef, useState } from "react";
import { useQuery } from "../../../core/queries";
import { firstKind, type Place, type PlaceKind, placeOf } from "./place";
import type { PlaceFields } from "./records";
import { officer } from "./requests";

/** Where something happened. A new round begins where the officer works, once that is known and nothing else was said. */
export function usePlace(elsewhere: "office" | "other", entry?: PlaceFields) {
  const read = useQuery(officer());
  const [opened] = useState<Partial<Place>>(() => (entry ? placeOf(entry, elsewhere) : {}));
  const [said, setSaid] = useState(opened);
  const first = useRef<PlaceKind>(undefined);
  if (read.data && elsewhere === "other") first.current ??= firstKind(read.data);
  return {
    place: { kind: first.current ?? elsewhere, ...said } as Place,
    isChanged: said !== opened,
    change: (part: Partial<Place>) => setSaid((before) => ({ ...before, ...part })),
    read,
    choices: {
      school: (read.data?.schools ?? []).map(({ school_id: id, school_name: name }) => ({ id, name })),
      dormitory: (read.data?.dormitories ?? []).map(({ dormitory_id: id, dormitory_name: name }) => ({ id, name })),
    },
  };
}
