export { Channel } from "./Channel";
export { EventStrip } from "./EventStrip";
export { NewsPreview } from "./NewsPreview";
export type { ChannelEvent, NewsItem } from "./requests";
export { eventRoutes, newsRoutes } from "./routes";
