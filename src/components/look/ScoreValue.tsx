import { Box, type Color, inks, Text, type TextVariant } from "../../core/theme";
import { Icons } from "./Icons";
import { getScoreColor } from "./scores";

export interface ScoreValueProps {
  /** If this isn't a number, there is no score. */
  score?: unknown;
  predicate?: string;
  customColor?: { background?: Color; text?: Color };
  /** The size of the text if there is a `predicate`. */
  textVariant?: TextVariant;
  /** The score's `ScoreGroup`, on which the colour depends. */
  evaluationType?: string;
}

/** A score on a coloured tile: green for a good one, red for a bad one. */
export function ScoreValue({ score, predicate, customColor, textVariant, evaluationType }: ScoreValueProps) {
  const color = getScoreColor(score, evaluationType);
  const ink = customColor?.text ?? color.default;
  return (
    <Box
      minWidth={50}
      minHeight={50}
      paddingHorizontal="s"
      borderRadius="m"
      alignItems="center"
      justifyContent="center"
      backgroundColor={customColor?.background ?? color.light}
    >
      {typeof score === "number" ? (
        <Text variant={(predicate && textVariant) || "biggerbold"} color={ink}>
          {predicate ? `${score} | ${predicate}` : score}
        </Text>
      ) : (
        <Icons.Ionicons name="close-circle" size={28} color={inks[ink]} />
      )}
    </Box>
  );
}
