import { ScrollView } from "react-native";
import { Box, Text } from "../../../core/theme";

/** What the service says about a score. */
export const Description = ({ text }: { text?: string | null }) => (
  <Box gap="s">
    <Text variant="bigbold" accessibilityRole="header">
      Deskripsi
    </Text>
    <Box borderWidth={1} borderColor="grey" borderRadius="s" style={{ maxHeight: 80 }}>
      <ScrollView contentContainerStyle={{ padding: 8 }}>
        <Text variant="body_2">{text}</Text>
      </ScrollView>
    </Box>
  </Box>
);
