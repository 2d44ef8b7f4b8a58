import type { Color } from "../../core/theme";

export type Kind = "success" | "warning" | "info" | "danger";

/** The four shades of a kind's colour, from the background of a notice to its text. */
export const tone = (kind: Kind) => ({
  fill: `${kind}Lighter` as Color,
  soft: `${kind}Light` as Color,
  plain: kind as Color,
  strong: `${kind}Dark` as Color,
});
