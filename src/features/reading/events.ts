import { navigate } from "../../core/navigation";
import { formatDateTime } from "../../helpers/dates";
import type { ChannelEvent } from "./requests";

const ofType = (type: string) => (event: ChannelEvent) => event.video_type === type;

/** What a strip shows: ordinary events only while there is no headline. */
export function stripOf(events: ChannelEvent[]): ChannelEvent[] {
  const headlines = events.some(ofType("headline"));
  return headlines ? events.filter(({ video_type }) => video_type === "live" || video_type === "headline") : events;
}

/** How the whole list is laid out; its first event decides. */
export function sectionsOf(events: ChannelEvent[]) {
  const [first] = events;
  const isLive = first?.video_type === "live";
  const isAbove = ofType(isLive ? "live" : "headline");
  return {
    live: isLive ? first : undefined,
    headlines: first?.video_type === "headline" ? events.filter(isAbove) : [],
    others: events.filter((event) => !isAbove(event)),
  };
}

export const publishedAt = ({ published }: ChannelEvent): string =>
  published ? `${formatDateTime(published, "YYYY-MM-DD HH.mm")} WIB` : "";

export const openEvent = (data: ChannelEvent): void => navigate("event_detail", { data });
