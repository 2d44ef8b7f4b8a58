import { Box, Text } from "../../core/theme";

export const Labelled = ({ label, value }: { label: string; value?: string | number }) => (
  <Box>
    <Text variant="bold">{label}</Text>
    <Text variant="body_2">{value || "-"}</Text>
  </Box>
);
