import { Text } from "../../core/theme";
import type { RecordLine } from "./records";

/** A record's lines. One without a label takes no room when there is nothing to say. */
export const RecordTexts = ({ lines }: { lines: RecordLine[] }) =>
  lines
    .filter(({ label, text }) => label || text)
    .map(({ label, text, variant = "body_2", color = "text" }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two lines may say the same
      <Text key={index} variant="body_2" color="text">
        {label && `${label} `}
        <Text variant={variant} color={color}>
          {text}
        </Text>
      </Text>
    ));
