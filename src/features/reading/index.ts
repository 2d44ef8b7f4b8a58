export { BeritaItem } from "./BeritaItem";
export { Channel } from "./Channel";
export { EventStrip } from "./EventStrip";
export { NewsPreview } from "./NewsPreview";
export type { ChannelEvent, NewsItem } from "./requests";
