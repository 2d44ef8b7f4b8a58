import { Linking } from "react-native";
import { WebView } from "react-native-webview";

export interface VideoProps {
  /** The streaming site's player page. */
  address: string;
  title?: string;
  /**
   * The address of the page that the player is told it stands in. Without such an address the player refuses to play.
   */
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
    // Links to the streaming site open in the phone's browser.
    onOpenWindow={({ nativeEvent }) => Linking.openURL(nativeEvent.targetUrl).catch(() => {})}
  />
);
