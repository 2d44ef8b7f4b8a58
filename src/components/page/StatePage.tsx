import type { ComponentProps } from "react";
import { Box, type Color, Text } from "../../core/theme";
import { Animation } from "../look/Animation";
import { Button } from "../look/Button";

interface StatePageProps {
  animation: ComponentProps<typeof Animation>["name"];
  title: string;
  text?: string;
  /** In the middle of the page in place of its top. */
  centred?: boolean;
  button?: ComponentProps<typeof Button>;
  /** The ground that it stands on. */
  ground?: Color;
}

/** A page that says how things stand: an animation, two texts and perhaps a way on. */
export const StatePage = ({ animation, title, text, centred, button, ground = "white" }: StatePageProps) => (
  <Box
    flex={1}
    alignItems="center"
    justifyContent={centred ? "center" : undefined}
    padding="l"
    backgroundColor={ground}
  >
    <Animation name={animation} width="100%" />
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
