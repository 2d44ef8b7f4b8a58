import { Icons } from "../../components/look/Icons";
import { Tap } from "../../components/look/Tap";
import { Box, inks, Text } from "../../core/theme";
import { hoursOf, roomOf, titleOf } from "./lecture";
import type { Lecture } from "./records";

/** One of today's lectures. */
export const LectureCard = ({ lecture, onPress }: { lecture: Lecture; onPress: () => void }) => (
  <Tap onPress={onPress}>
    <Box width={240} padding="m" gap="xs" borderRadius="m" borderWidth={1} borderColor="grey" backgroundColor="white">
      <Text variant="subtitle_2">{titleOf(lecture)}</Text>
      <Text variant="caption">Waktu</Text>
      <Text variant="bold">{hoursOf(lecture)}</Text>
      <Box flexDirection="row" alignItems="center" gap="s">
        <Icons.Feather name={lecture.online_type === "offline" ? "map-pin" : "video"} size={16} color={inks.greyDark} />
        <Text variant="caption" flexShrink={1}>
          {roomOf(lecture)}
        </Text>
      </Box>
    </Box>
  </Tap>
);
