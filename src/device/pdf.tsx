import { type ComponentType, useEffect, useRef, useState } from "react";
import type { PdfPagesProps } from "./pdfPages";
import { uncached } from "./uncached";

interface PdfProps {
  address: string;
  /** The first page shows, or none ever will. */
  onEnd: (shown: boolean) => void;
}

/**
 * The file's content, of which the phone keeps nothing: it may be about a child. A web view couldn't fetch it from a
 * server that knows only this application.
 */
async function contentOf(address: string): Promise<string> {
  const reply = await fetch(address, uncached);
  if (!reply.ok) throw new Error(`${reply.status}`);
  const content = await reply.blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
}

/** On a phone: the web view that lets two fingers enlarge a page, which Expo's own one and its pages rule out. */
const dom: PdfPagesProps["dom"] = {
  useExpoDOMWebView: false,
  injectedJavaScript: `document.querySelector("meta[name=viewport]").content = "width=device-width, initial-scale=1";`,
};

/** A PDF file that fills its parent, its pages one below the other. */
export default function Pdf({ address, onEnd }: PdfProps) {
  const [reader, setReader] = useState<{ Pages: ComponentType<PdfPagesProps> }>();
  const latest = useRef(onEnd);
  latest.current = onEnd;
  useEffect(() => {
    import("./pdfPages").then(
      ({ default: Pages }) => setReader({ Pages }),
      () => latest.current(false),
    );
  }, []);
  if (!reader) return null;
  return <reader.Pages load={() => contentOf(address)} onEnd={async (shown) => onEnd(shown)} dom={dom} />;
}
