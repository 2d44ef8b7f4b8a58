import type { ReactNode } from "react";
import { View } from "react-native";
import { Box, Text } from "../../core/theme";
import { dayOf, formatDateTime } from "../../helpers/dates";

interface DayGridProps {
  /** The weeks, each with its seven days. */
  weeks: Date[][];
  cell: (day: Date) => ReactNode;
}

/** A calendar: one row for each week, below the names of the weekdays. */
export const DayGrid = ({ weeks, cell }: DayGridProps) => (
  <View>
    <Box flexDirection="row" paddingVertical="xs">
      {weeks[0]?.map((day) => (
        <Text key={day.getDay()} variant="caption" color="greyDark" textAlign="center" flex={1}>
          {formatDateTime(day, "ddd")}
        </Text>
      ))}
    </Box>
    {weeks.map((week) => (
      <Box key={dayOf(week[0])} flexDirection="row">
        {week.map((day) => (
          <Box key={dayOf(day)} flex={1} alignItems="center">
            {cell(day)}
          </Box>
        ))}
      </Box>
    ))}
  </View>
);
