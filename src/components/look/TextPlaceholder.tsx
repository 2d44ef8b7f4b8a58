import { Text } from "../../core/theme";

/** The message of an empty list. */
export const TextPlaceholder = ({ text }: { text: string }) => (
  <Text fontFamily="Asap-Regular" textAlign="center" style={{ marginTop: 32, color: "silver" }}>
    {text}
  </Text>
);
