import { Badge } from "../../../components/look/Badge";
import { type IconName, Icons } from "../../../components/look/Icons";
import { Tap } from "../../../components/look/Tap";
import { Box, type Color, inks, Text } from "../../../core/theme";
import type { Entry } from "../records";
import { classOf, placeOf, timesOf, titleOf } from "./entries";

interface EntryRowProps {
  entry: Entry;
  /** A word above the times. */
  badge?: { text: string; fill: Color };
  /** The day in words, if the row is to show it. */
  date?: string;
  /** Who takes part. By default the entry's class. */
  people?: string;
  onPress?: () => void;
  onLongPress?: () => void;
}

/** A lesson, a meeting or an activity: when, what, where and for whom. */
export function EntryRow({ entry, badge, date, people = classOf(entry) ?? "-", ...taps }: EntryRowProps) {
  const { start, end } = timesOf(entry);
  const { onPress, onLongPress } = taps;
  return (
    <Tap {...taps} disabled={!onPress && !onLongPress}>
      <Box flexDirection="row" alignItems="center" gap="m" padding="m" backgroundColor="white" borderRadius="m">
        <Box width="33%" alignItems="center" gap="xs">
          {badge && <Badge text={badge.text.toUpperCase()} fill={badge.fill} variant="caption" />}
          <Text variant="title_1">{start}</Text>
          <Text variant="caption">{end}</Text>
        </Box>
        <Box width={3} alignSelf="stretch" backgroundColor="secondary" />
        <Box flex={1} gap="xs">
          <Text variant="subtitle_2">{titleOf(entry)}</Text>
          <Line icon="map-pin" text={placeOf(entry)} />
          {date && <Line icon="calendar" text={date} />}
          <Line icon="users" text={people} />
        </Box>
        {onPress && <Icons.Feather name="chevron-right" size={20} color={inks.text} />}
      </Box>
    </Tap>
  );
}

const Line = ({ icon, text }: { icon: IconName<"Feather">; text: string }) => (
  <Box flexDirection="row" alignItems="center" gap="s">
    <Icons.Feather name={icon} size={14} color={inks.greyDark} />
    <Text variant="caption" color="greyDark" flexShrink={1}>
      {text}
    </Text>
  </Box>
);
