import { Linking } from "react-native";
import { WebView } from "react-native-webview";

export interface VideoProps {
  /** The streaming site's player page. */
  address: string;
  title?: string;
  /** The page that the player is told to stand in; without one it refuses to play. */
  site: string;
}

/** A streaming site's player, which fills its parent. */
export const Video = ({ address, title, site }: VideoProps) => (
  <WebView
    accessibilityLabel={title}
    source={{ uri: address, headers: { Referer: site } }}
    allowsInlineMediaPlayback
    allowsFullscreenVideo
    mediaPlaybackRequiresUserAction={false}
    // The site's own pages belong into a browser.
    onOpenWindow={({ nativeEvent }) => Linking.openURL(nativeEvent.targetUrl).catch(() => {})}
  />
);
