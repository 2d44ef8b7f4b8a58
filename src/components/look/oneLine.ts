import { TEXT_GROWTH } from "../../core/screen";

/** How many lines a text of one line may take: enlarged by the phone's setting, it wraps rather than loses its end. */
export const ONE_LINE = TEXT_GROWTH > 1 ? 2 : 1;
