import type { PageData } from "../../core/records";
import type { Call } from "../../core/request";

/** A news item or an article. */
export interface NewsItem {
  id: number | string;
  title: string;
  /** The address of a picture. */
  image?: string;
  /** The text, in HTML. */
  description?: string;
  created_on?: string;
}

/** An event, a video or a live broadcast that the institution has published on its channel. */
export interface ChannelEvent {
  id: number | string;
  title: string;
  image?: string;
  /** The video's id at the streaming site. Empty if the event has no video. */
  video_id?: string | null;
  /** "live" for a broadcast, "headline" for an important event, anything else for an ordinary one. */
  video_type?: string | null;
  channel_name?: string;
  published?: string;
  /** The text, in HTML. */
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

/** The first two news items or articles. */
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

/** All events of the channel or, with `talks`, all Islamic talks. */
export const eventList = (talks: boolean): Call<PageData<ChannelEvent>> => ({
  name: "tausiahM",
  endpoint: "endpointIslam",
  url: talks ? "event/taushiah/list" : "event/list",
});
