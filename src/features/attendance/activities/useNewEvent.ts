import { refresh } from "../../../core/queries";
import { useCreate } from "../../../core/useCreate";
import { readDateTime } from "../../../helpers/dates";
import type { SchoolEvent } from "../records";
import { deleteEvent, ownEvents } from "../requests";
import type { eventBody } from "./draft";
import { deletionOf, newEvent } from "./requests";

const dateOf = (day: Date | string) => (typeof day === "string" ? readDateTime(day) : day) ?? new Date();

/** Sends an activity, and looks among those of its day for one that had no answer. */
export function useNewEvent(day: Date | string, onSuccess: () => void) {
  const [send, { isLoading }] = useCreate({
    ...newEvent(),
    held: ownEvents(dateOf(day)),
    rows: ({ events }) => events,
    find: (events: SchoolEvent[], { body }: { body: ReturnType<typeof eventBody> }) =>
      events.find(({ subject, start }) => subject === body.subject && start === body.start),
    withdraw: (event) => ({ ...deleteEvent(), url: deleteEvent().url + deletionOf(event).addOnUrl }),
    apart: ({ body }) => body.date,
    onSuccess: () => {
      refresh("own_events", "own");
      onSuccess();
    },
  });
  return [send, isLoading] as const;
}
