import { useEffect, useRef, useState } from "react";
import { WebView } from "react-native-webview";

export interface WebPageProps {
  url: string;
  /** Called for each page that is about to load. Gives false if it must not load. */
  allows: (url: string) => boolean;
  /** Called when a page has loaded, or couldn't be loaded. */
  onEnd: () => void;
}

/** A page of the web that fills its parent. */
export default function WebPage({ url, allows, onEnd }: WebPageProps) {
  const view = useRef<WebView>(null);
  const latest = useRef({ allows, onEnd });
  latest.current = { allows, onEnd };
  const [uri, setUri] = useState<string>();
  // Asks about the first page here, since Android doesn't call `onShouldStartLoadWithRequest` for it.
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
        // Nor does Android call `onShouldStartLoadWithRequest` for a page to which a form is sent.
        if (allows(nativeEvent.url)) return;
        view.current?.stopLoading();
        view.current?.goBack();
      }}
      onLoadEnd={onEnd}
    />
  );
}
