import { drawing } from "../drawing";
import { map, outside } from "./area";
import { staff } from "./staff";

const CampusMap = drawing("0 0 100 100", () => map, { width: 60, height: 60 });

const teacher = outside(staff.teacher);

/** Callers give only the width. The height stays 160. */
export const OutOfRadius = drawing("0 0 320 160", () => teacher, { width: 320, height: 160 });
export { CampusMap as Map };
