import { Box, type Color, inks, Text, type TextVariant } from "../../core/theme";
import { Icons } from "./Icons";
import { getScoreColor } from "./scores";

export interface ScoreValueProps {
  /** Anything but a number means that there is no score. */
  score?: unknown;
  predicate?: string;
  customColor?: { background?: Color; text?: Color };
  /** Beside a predicate. */
  textVariant?: TextVariant;
  /** The score's group. */
  evaluationType?: string;
}

/** A score on a tile of its colour. */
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
