import { Box, type Color, inks, Text } from "../../core/theme";
import { withDashes } from "../../helpers/text";
import { Icons } from "../look/Icons";
import { MenuButton, type MenuChoice } from "./MenuButton";

interface WordMenuProps {
  /** Tells screen readers what the word is about. */
  label: string;
  word: string;
  color?: Color;
  choices: MenuChoice[];
  /** Draws a line between the choices. */
  divided?: boolean;
}

/** A button that shows the choice in force as a coloured word, and opens a menu to change it. */
export const WordMenu = ({ label, word, color = "text", ...menu }: WordMenuProps) => (
  <MenuButton label={withDashes`${label}: ${word}`} {...menu}>
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap="xs"
      minWidth={96}
      minHeight={32}
      paddingHorizontal="s"
      borderRadius="s"
      borderWidth={1}
      borderColor={color}
    >
      <Text variant="smallbold" color={color} flexShrink={1}>
        {word}
      </Text>
      <Icons.Feather name="chevron-down" size={16} color={inks[color]} />
    </Box>
  </MenuButton>
);
