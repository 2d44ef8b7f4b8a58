import { useState } from "react";
import type { Place, PlaceKind } from "./records";

export interface ChosenPlace extends Place {
  kind: PlaceKind;
}

const isSame = (a: ChosenPlace) => (b: ChosenPlace) => a.id === b.id && a.kind === b.kind;

/** The places that somebody has chosen, the latest first. */
export function usePlaceChoice(start: ChosenPlace[] = []) {
  const [chosen, setChosen] = useState(start);
  const has = (place: ChosenPlace) => chosen.some(isSame(place));
  return {
    chosen,
    has,
    toggle: (place: ChosenPlace) =>
      setChosen((now) => (now.some(isSame(place)) ? now.filter((one) => !isSame(place)(one)) : [place, ...now])),
    /** Those that aren't chosen yet follow in the order given. */
    add: (places: ChosenPlace[]) => setChosen((now) => [...now, ...places.filter((place) => !now.some(isSame(place)))]),
    replace: setChosen,
  };
}

export type PlaceChoice = ReturnType<typeof usePlaceChoice>;
