import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icons } from "../../components/look/Icons";
import { Picture } from "../../components/look/Picture";
import { useTheme } from "../../core/theme";
import type { ChannelEvent } from "./requests";

interface CoverProps {
  event: ChannelEvent;
  /** Size of the sign that there is a video. */
  play: number;
  style: StyleProp<ViewStyle>;
}

/** An event's picture. */
export function Cover({ event, play, style }: CoverProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.frame, style]}>
      <Picture source={event.image} style={StyleSheet.absoluteFill} />
      {!!event.video_id && <Icons.Ionicons name="play" size={play} color={colors.grey} />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: "center", justifyContent: "center", overflow: "hidden" } });
