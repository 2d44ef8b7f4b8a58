import type { VideoProps } from "./video";

export const Video = ({ address, title }: VideoProps) => (
  <iframe
    src={address}
    title={title}
    allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
    referrerPolicy="strict-origin-when-cross-origin"
    style={{ width: "100%", height: "100%", border: 0, background: "black" }}
  />
);
