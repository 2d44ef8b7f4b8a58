import { useState } from "react";
import { sameId } from "../../../helpers/choice";
import type { Place, PlaceKind } from "./records";

export interface ChosenPlace extends Place {
  kind: PlaceKind;
}

export const isSamePlace = (a: ChosenPlace) => (b: ChosenPlace) => sameId(a.id, b.id) && a.kind === b.kind;

/** The places that the user has chosen. The place that was chosen last comes first. */
export function usePlaceChoice(start: ChosenPlace[] = []) {
  const [chosen, setChosen] = useState(start);
  const has = (place: ChosenPlace) => chosen.some(isSamePlace(place));
  return {
    chosen,
    has,
    toggle: (place: ChosenPlace) =>
      setChosen((now) =>
        now.some(isSamePlace(place)) ? now.filter((other) => !isSamePlace(place)(other)) : [place, ...now],
      ),
    /** Adds the places that aren't chosen yet at the end. */
    add: (places: ChosenPlace[]) =>
      setChosen((now) => [...now, ...places.filter((place) => !now.some(isSamePlace(place)))]),
    replace: setChosen,
  };
}

export type PlaceChoice = ReturnType<typeof usePlaceChoice>;
