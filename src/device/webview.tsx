import { useEffect, useRef, useState } from "react";
import { WebView } from "react-native-webview";

export interface WebPageProps {
  url: string;
  /** Decides on each page that is about to load. */
  allows: (url: string) => boolean;
  /** A load has ended, well or not. */
  onEnd: () => void;
}

/** A page of the web that fills its parent. */
export default function WebPage({ url, allows, onEnd }: WebPageProps) {
  const view = useRef<WebView>(null);
  const latest = useRef({ allows, onEnd });
  latest.current = { allows, onEnd };
  const [uri, setUri] = useState<string>();
  // Android doesn't ask about the first page.
  useEffect(() => {
    if (latest.current.allows(url)) setUri(url);
    else latest.current.onEnd();
  }, [url]);
  if (!uri) return null;
  return (
    <WebView
      ref={view}
      testID="web page"
      source={{ uri }}
      onShouldStartLoadWithRequest={(request) => allows(request.url)}
      onLoadStart={({ nativeEvent }) => {
        // Nor about one that a form is sent to.
        if (allows(nativeEvent.url)) return;
        view.current?.stopLoading();
        view.current?.goBack();
      }}
      onLoadEnd={onEnd}
    />
  );
}
