import { useList } from "../../core/queries";
import { EventStrip } from "./EventStrip";
import { channelEvents } from "./requests";

/** The events that the institution has published on its channel, as the home screen shows them. */
export function Channel() {
  const { data = [] } = useList({ ...channelEvents(), showError: false });
  return <EventStrip title="Channel" type="main" events={data} />;
}
