import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { useColumn } from "../../core/screen";
import { Box, Text, useTheme } from "../../core/theme";
import { Animation } from "../look/Animation";
import { Button } from "../look/Button";
import { Container } from "./Container";
import { ScrollView } from "./ScrollView";

interface StateProps {
  animation: ComponentProps<typeof Animation>["name"];
  title: string;
  text?: string;
  /** In the middle of the page in place of its top. */
  centred?: boolean;
  button?: ComponentProps<typeof Button>;
}

/** Says how things stand, inside a page or list that scrolls: an animation, two texts and perhaps a way on. */
export function StateContent({ animation, title, text, centred, button }: StateProps) {
  const { spacing } = useTheme();
  const maxHeight = useColumn().width - 2 * spacing.l;
  return (
    <Box
      flexGrow={1}
      alignSelf="stretch"
      alignItems="center"
      justifyContent={centred ? "center" : undefined}
      padding="l"
    >
      {/* The animation takes the room that the texts leave, and is never higher than wide. */}
      <Box width="100%" flexGrow={1} flexBasis={0} maxHeight={maxHeight}>
        <Animation name={animation} width="100%" height="100%" style={StyleSheet.absoluteFill} />
      </Box>
      <Text variant="bold" marginTop="m" textAlign="center">
        {title}
      </Text>
      {text && (
        <Text variant="body_2" marginTop="m" textAlign="center">
          {text}
        </Text>
      )}
      {button && <Button {...button} />}
    </Box>
  );
}

/** A whole page that says how things stand. */
export const StatePage = (state: StateProps) => (
  <Container>
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <StateContent {...state} />
    </ScrollView>
  </Container>
);
