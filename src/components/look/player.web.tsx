import lottie from "lottie-web/build/player/lottie_light";
import { useEffect, useRef } from "react";
import type { PlayerProps } from "./Animation";

export default function Player({ document, loop, still }: PlayerProps) {
  const container = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!container.current) return;
    // The player changes the document that it plays, so it gets a copy.
    const animationData = JSON.parse(JSON.stringify(document));
    const animation = lottie.loadAnimation({ container: container.current, animationData, loop, autoplay: !still });
    if (still) animation.goToAndStop(animation.totalFrames / 2, true);
    return () => animation.destroy();
  }, [document, loop, still]);
  return <div ref={container} style={{ width: "100%", height: "100%" }} />;
}
