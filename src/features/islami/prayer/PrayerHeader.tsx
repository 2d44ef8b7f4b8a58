import { StyleSheet, View } from "react-native";
import { skies } from "../../../assets/illustrations/skies";
import { Icons } from "../../../components/look/Icons";
import { onPicture } from "../../../components/look/onPicture";
import { Box, Text } from "../../../core/theme";
import { useToday } from "../../../core/today";
import { formatDateTime } from "../../../helpers/dates";
import { cityOf, prayerLabels } from "./labels";
import { useNextPrayer } from "./nextPrayer";
import { TimeLeft } from "./TimeLeft";
import { useCurrentTimes } from "./useCurrentTimes";

/** The next prayer, with the place and the date. Each prayer has a picture of the sky at its time behind it. */
export function PrayerHeader() {
  const record = useCurrentTimes();
  const next = useNextPrayer(record);
  const today = formatDateTime(useToday(), "dddd, DD-MM-YYYY");
  const Sky = (next && skies[next.key as keyof typeof skies]) || skies.dhuha;
  return (
    <View style={styles.header}>
      <View style={StyleSheet.absoluteFill}>
        <Sky width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />
      </View>
      <Box flexShrink={1}>
        <Text style={[styles.text, styles.name]}>{(next && prayerLabels[next.key]) ?? "-"}</Text>
        <Box flexDirection="row" flexWrap="wrap" alignItems="baseline" columnGap="s">
          <Text style={[styles.text, styles.time]}>{next?.time ?? "-"}</Text>
          {next ? <TimeLeft at={next.at} style={styles.text} /> : <Text style={styles.text}>-</Text>}
        </Box>
      </Box>
      <Box flexGrow={1} flexShrink={1} alignItems="flex-end" gap="xs" paddingBottom="s">
        <Box flexDirection="row" alignItems="center" gap="xs">
          <Icons.Ionicons name="location" size={16} style={onPicture} />
          <Text style={[styles.text, styles.city]}>{cityOf(record ?? {}) || "-"}</Text>
        </Box>
        <Text style={styles.text}>{today}</Text>
      </Box>
    </View>
  );
}

const styles = StyleSheet.create({
  // If the phone's font is large, the texts stand one below the other, and the header grows.
  header: {
    minHeight: 220,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-end",
    alignContent: "flex-end",
    columnGap: 8,
    paddingTop: 40,
    paddingHorizontal: 16,
    paddingBottom: 8,
    overflow: "hidden",
  },
  text: { ...onPicture, fontFamily: "Asap-Bold", fontSize: 12 },
  name: { fontSize: 18 },
  time: { fontSize: 40 },
  city: { fontSize: 16 },
});
