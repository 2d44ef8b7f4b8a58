import { useMemo, useState } from "react";
import { PanResponder, ScrollView, StyleSheet } from "react-native";
import { DayGrid } from "../../../components/look/DayGrid";
import { type IconName, Icons } from "../../../components/look/Icons";
import { Container } from "../../../components/page/Container";
import { Box, type Color, inkFor, inks, Text } from "../../../core/theme";
import { useToday } from "../../../core/today";
import { dayOf, formatDateTime, hijriahMonthArr } from "../../../helpers/dates";
import { hijriOn } from "../../../helpers/hijri";
import { moved, SUNDAY, weeksOfMonth } from "../../../helpers/weeks";
import { ArabicNumber } from "../quran/tajweed";

/** A calendar of one month. Each day also shows its day in the Islamic (Hijri) calendar. */
export default function HijriCalendar() {
  const today = dayOf(useToday());
  const [months, setMonths] = useState(0);
  // The heading shows the Hijri month of today or, in another month, of that month's first day.
  const shown = moved(new Date(), { months });
  const hijri = hijriOn(shown);
  const swipe = useMemo(() => {
    const turn = (by: number) => setMonths((now) => now + by);
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 20 && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderRelease: (_, { dx }) => turn(dx < 0 ? 1 : -1),
    }).panHandlers;
  }, []);
  return (
    <Container>
      <ScrollView contentContainerStyle={styles.page}>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" paddingBottom="m">
          <Arrow name="chevron-up" label="Bulan sebelumnya" onPress={() => setMonths(months - 1)} />
          <Box flex={1} alignItems="center">
            <Text variant="body_1" fontSize={18}>
              {formatDateTime(shown, "MMMM YYYY")}
            </Text>
            <Text variant="body_1" fontSize={15} color="primary">
              {hijri && `${hijriahMonthArr[hijri.month]} ${hijri.year}`}
            </Text>
          </Box>
          <Arrow name="chevron-down" label="Bulan berikutnya" onPress={() => setMonths(months + 1)} />
        </Box>
        <Box {...swipe}>
          <DayGrid
            weeks={weeksOfMonth(shown, SUNDAY)}
            cell={(day) => <Day day={day} today={dayOf(day) === today} pale={day.getMonth() !== shown.getMonth()} />}
          />
        </Box>
      </ScrollView>
    </Container>
  );
}

const Arrow = (props: { name: IconName<"Feather">; label: string; onPress: () => void }) => (
  <Icons.Feather repeats size={24} color={inks.primary} {...props} />
);

function Day({ day, today, pale }: { day: Date; today: boolean; pale: boolean }) {
  const hijri = hijriOn(day);
  const ink = (color: Color) => ({ color: today ? inkFor("primary") : inks[pale ? "greyDark" : color] });
  return (
    <Box backgroundColor={today ? "primary" : "white"} style={styles.day}>
      <Text variant="body_1" style={ink("text")}>
        {day.getDate()}
      </Text>
      <Text variant="body_1" style={ink("primary")}>
        {hijri && ArabicNumber(hijri.day)}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  day: { alignItems: "center", width: "90%", paddingVertical: 6, marginVertical: 2, borderRadius: 8 },
});
