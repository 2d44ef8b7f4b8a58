import type { PageData } from "../../core/records";
import type { Call } from "../../core/request";

/** A news item or an article. */
export interface NewsItem {
  id: number | string;
  title: string;
  /** The address of a picture. */
  image?: string;
  /** HTML. */
  description?: string;
  created_on?: string;
}

/** Something that the institution's channel has published. */
export interface ChannelEvent {
  id: number | string;
  title: string;
  image?: string;
  /** At the streaming site; empty without a video. */
  video_id?: string | null;
  /** "live", "headline" or anything else. */
  video_type?: string | null;
  channel_name?: string;
  published?: string;
  /** HTML. */
  description?: string;
}

const lists = { news: "news/list", articles: "article/list" };
export type NewsKind = keyof typeof lists;

/** All news or articles, page by page. */
export const newsList = (kind: NewsKind): Call<PageData<NewsItem>> => ({
  name: kind,
  endpoint: "endpointIslam",
  url: lists[kind],
  params: { view_as: "list" },
});

/** The first two. */
export const newsPreview = (kind: NewsKind): Call<PageData<NewsItem>> => ({
  ...newsList(kind),
  name: `${kind}_2`,
  params: { view_as: "list", page: 0, size: 2 },
});

export const channelEvents = (): Call<PageData<ChannelEvent>> => ({
  name: "event",
  endpoint: "endpointIslam",
  url: "event/list",
});

/** The whole list of the channel's events, or of the Islamic talks. */
export const eventList = (talks: boolean): Call<PageData<ChannelEvent>> => ({
  name: "tausiahM",
  endpoint: "endpointIslam",
  url: talks ? "event/taushiah/list" : "event/list",
});
