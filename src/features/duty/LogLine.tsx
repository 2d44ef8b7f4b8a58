import { popupImage } from "../../components/look/popupImage";
import { Tap } from "../../components/look/Tap";
import { Box, Text } from "../../core/theme";
import type { LogEntry } from "./records";

/** A recorded step: its remark and a link to its photo. */
export const LogLine = ({ text, entry }: { text?: string; entry: LogEntry }) => (
  <Box gap="xs">
    {!!text && <Text variant="body_2">{text}</Text>}
    <Text variant="caption">{`Catatan : ${entry.status_remarks || "-"}`}</Text>
    {!!entry.photos && (
      <Tap onPress={() => popupImage(entry.photos ?? "")} hitSlop={8} style={{ alignSelf: "flex-start" }}>
        <Text variant="smallbold" color="primary">
          Klik untuk melihat foto
        </Text>
      </Tap>
    )}
  </Box>
);
