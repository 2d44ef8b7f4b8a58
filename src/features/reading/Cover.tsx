import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icons } from "../../components/look/Icons";
import { onPicture } from "../../components/look/onPicture";
import { Picture } from "../../components/look/Picture";
import type { ChannelEvent } from "./requests";

interface CoverProps {
  event: ChannelEvent;
  /** The size of the play sign. */
  play: number;
  style: StyleProp<ViewStyle>;
}

/** An event's picture, with a play sign on it if the event has a video. */
export function Cover({ event, play, style }: CoverProps) {
  return (
    <View style={[styles.frame, style]}>
      <Picture source={event.image} label="" style={StyleSheet.absoluteFill} />
      {!!event.video_id && <Icons.Ionicons name="play" size={play} style={onPicture} />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: "center", justifyContent: "center", overflow: "hidden" } });
