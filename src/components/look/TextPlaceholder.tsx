import { Text } from "../../core/theme";

/** The message of an empty list. */
export const TextPlaceholder = ({ text }: { text: string }) => (
  <Text fontFamily="Asap-Regular" textAlign="center" color="greyDark" style={{ marginTop: 32 }}>
    {text}
  </Text>
);
