import { navigate } from "../../core/navigation";
import { formatDateTime } from "../../helpers/dates";
import type { ChannelEvent } from "./requests";

const ofType = (type: string) => (event: ChannelEvent) => event.video_type === type;

/** The events for a strip. If there is a headline, it shows only headlines and live broadcasts. */
export function stripOf(events: ChannelEvent[]): ChannelEvent[] {
  const headlines = events.some(ofType("headline"));
  return headlines ? events.filter(({ video_type }) => video_type === "live" || video_type === "headline") : events;
}

/** Divides all events into the sections of their screen. The type of the first event decides what stands on top. */
export function sectionsOf(events: ChannelEvent[]) {
  const [first] = events;
  const isLive = first?.video_type === "live";
  const isOnTop = ofType(isLive ? "live" : "headline");
  return {
    live: isLive ? first : undefined,
    headlines: first?.video_type === "headline" ? events.filter(isOnTop) : [],
    others: events.filter((event) => !isOnTop(event)),
  };
}

export const publishedAt = ({ published }: ChannelEvent): string =>
  published ? `${formatDateTime(published, "YYYY-MM-DD HH.mm")} WIB` : "";

export const openEvent = (data: ChannelEvent): void => navigate("event_detail", { data });
