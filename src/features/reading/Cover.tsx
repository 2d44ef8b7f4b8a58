import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icons } from "../../components/look/Icons";
import { onPicture } from "../../components/look/onPicture";
import { Picture } from "../../components/look/Picture";
import type { ChannelEvent } from "./requests";

interface CoverProps {
  event: ChannelEvent;
  /** Size of the sign that there is a video. */
  play: number;
  style: StyleProp<ViewStyle>;
}

/** An event's picture. */
export function Cover({ event, play, style }: CoverProps) {
  return (
    <View style={[styles.frame, style]}>
      <Picture source={event.image} label="" style={StyleSheet.absoluteFill} />
      {!!event.video_id && <Icons.Ionicons name="play" size={play} style={onPicture} />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: "center", justifyContent: "center", overflow: "hidden" } });
