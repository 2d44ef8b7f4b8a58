import { useList } from "../../core/queries";
import { EventStrip } from "./EventStrip";
import { channelEvents } from "./requests";

/** The institution's channel on the home screen. */
export function Channel() {
  const { data = [] } = useList({ ...channelEvents(), showError: false });
  return <EventStrip title="Channel" type="main" events={data} />;
}
