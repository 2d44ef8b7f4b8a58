import { View } from "react-native";
import { Video } from "../../device/video";
import { contacts, videoPlayer } from "../../settings/environment";

interface YTProps {
  /** At the streaming site. */
  id?: string;
  title?: string;
  /** The video can be watched but not operated. */
  disableTouch?: boolean;
}

/** A video of the streaming site, which begins by itself. */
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
