import { TEXT_GROWTH } from "../../core/screen";

/** For short texts: one line, or two if the phone's settings enlarge all text, so that no text loses its end. */
export const ONE_LINE = TEXT_GROWTH > 1 ? 2 : 1;
