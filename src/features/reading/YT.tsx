import { View } from "react-native";
import { Video } from "../../device/video";
import { contacts, videoPlayer } from "../../settings/environment";

interface YTProps {
  /** The video's id at the streaming site. */
  id?: string;
  title?: string;
  /** The video ignores all taps, so the user can't pause it. */
  disableTouch?: boolean;
}

/** Plays a video of the streaming site, without waiting for a tap. */
export const YT = ({ id = "", title, disableTouch = false }: YTProps) => (
  <View style={frame} pointerEvents={disableTouch ? "none" : "auto"}>
    <Video
      address={`${videoPlayer}${encodeURIComponent(id)}?autoplay=1&playsinline=1`}
      title={title}
      site={contacts.website}
    />
  </View>
);

export const frame = { width: "100%", aspectRatio: 16 / 9 } as const;
