import { StyleSheet, View } from "react-native";
import { PrayerTimeBackground } from "../../../assets/icons/asset";
import { Picture } from "../../../components/look/Picture";
import { Text } from "../../../core/theme";
import { useClock } from "../../../core/useClock";
import { bannerAt } from "./schedule";
import { useTimes } from "./useTimes";

/**
 * Shows the time left before today's next prayer or, until an hour before it, the time of day. A low banner shows it at
 * its upper edge.
 */
export function Banner({ low }: { low?: boolean }) {
  const now = new Date(useClock(Number));
  const { counter, label } = bannerAt(useTimes(now).times, now);
  return (
    <View style={low ? styles.low : styles.high}>
      <Picture source={PrayerTimeBackground} label="" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <Text style={[styles.text, styles.counter]}>{counter}</Text>
      {label && <Text style={styles.text}>{label}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  high: { height: 200, alignItems: "center", justifyContent: "center" },
  low: { height: 160, alignItems: "center", paddingTop: 20, gap: 10 },
  shade: { backgroundColor: "rgba(0, 0, 0, 0.5)" },
  text: { fontFamily: "Asap-Bold", fontSize: 18, color: "white" },
  counter: { fontSize: 36, fontVariant: ["tabular-nums"] },
});
