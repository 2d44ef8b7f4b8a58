"use dom";
import type { DOMProps } from "expo/dom";
import type { PDFDocumentProxy, PDFPageProxy } from "pdfjs-dist";
import { getDocument } from "pdfjs-dist/legacy/build/pdf.mjs";
// The library's worker is loaded into this page, since a phone's web view may not start it as a separate one.
import "pdfjs-dist/legacy/build/pdf.worker.mjs";
import { useEffect, useRef, useState } from "react";

export interface PdfPagesProps {
  /** Gives the file as a "data:" address. */
  load: () => Promise<string>;
  /** Called with true when the first page is visible, or with false if the file can't be shown. */
  onEnd: (shown: boolean) => Promise<void>;
  dom?: DOMProps;
}

async function open(address: string): Promise<PDFDocumentProxy> {
  const data = await (await fetch(address)).arrayBuffer();
  return getDocument({ data, isEvalSupported: false }).promise;
}

/** The pages of a PDF file: in a web view on phones, in the page itself in browsers. Their links have no effect. */
export default function PdfPages({ load, onEnd }: PdfPagesProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>([]);
  const latest = useRef({ load, onEnd });
  latest.current = { load, onEnd };

  useEffect(() => {
    let file: PDFDocumentProxy | undefined;
    let isClosed = false;
    const show = async () => {
      file = await open(await latest.current.load());
      for (let number = 1; number <= file.numPages && !isClosed; number++) {
        const page = await file.getPage(number);
        if (!isClosed) setPages((before) => [...before, page]);
        if (number === 1) latest.current.onEnd(true);
      }
    };
    show().catch((error) => {
      console.warn("[pdf]", error);
      if (!isClosed) latest.current.onEnd(false);
    });
    return () => {
      isClosed = true;
      file?.destroy();
    };
  }, []);

  return (
    <div style={{ height: "100%", overflow: "auto", background: "lightgray" }}>
      {pages.map((page) => (
        <PdfPage key={page.pageNumber} page={page} />
      ))}
    </div>
  );
}

/** A page, which is only drawn while it is near: all pages of a book don't fit into a phone's memory. */
function PdfPage({ page }: { page: PDFPageProxy }) {
  const frame = useRef<HTMLDivElement>(null);
  const [near, setNear] = useState(false);
  const { width, height } = page.getViewport({ scale: 1 });
  useEffect(() => {
    const watcher = new IntersectionObserver(([entry]) => setNear(!!entry?.isIntersecting), { rootMargin: "100%" });
    if (frame.current) watcher.observe(frame.current);
    return () => watcher.disconnect();
  }, []);
  return (
    <div ref={frame} style={{ aspectRatio: `${width} / ${height}`, marginBottom: 8, background: "white" }}>
      {near && <PageCanvas page={page} />}
    </div>
  );
}

function PageCanvas({ page }: { page: PDFPageProxy }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [text, setText] = useState("");
  useEffect(() => {
    const canvasContext = canvas.current?.getContext("2d");
    if (!canvas.current || !canvasContext) return;
    // Twice as many pixels as needed, so that the page stays sharp when the user enlarges it.
    const scale = (canvas.current.clientWidth * 2) / page.getViewport({ scale: 1 }).width;
    const viewport = page.getViewport({ scale });
    Object.assign(canvas.current, { width: viewport.width, height: viewport.height });
    const drawing = page.render({ canvasContext, viewport });
    drawing.promise.catch((error) => error.name !== "RenderingCancelledException" && console.warn("[pdf]", error));
    page.getTextContent().then(({ items }) => setText(items.map((item) => ("str" in item ? item.str : "")).join(" ")));
    return () => drawing.cancel();
  }, [page]);
  return <canvas ref={canvas} role="img" aria-label={text} style={{ width: "100%", display: "block" }} />;
}
