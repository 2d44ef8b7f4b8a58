import { drawing } from "../drawing";
import { tones } from "../palette";
import { map, outside } from "./area";

const CampusMap = drawing("0 0 100 100", () => map, { width: 60, height: 60 });

const person = outside({ head: "black cap", wear: "shirt", outfit: tones.blue });

/** Callers give only the width. The height stays 160. */
export const OutOfRadius = drawing("0 0 320 160", () => person, { width: 320, height: 160 });
export { CampusMap as Map };
