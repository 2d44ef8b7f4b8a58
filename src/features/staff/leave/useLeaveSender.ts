import { useRef } from "react";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import type { LeaveParams } from "../records";
import type { StaffLeave } from "./records";
import { changeLeave, leaveList, newLeave, removeLeave } from "./requests";

type Body = Partial<StaffLeave>;
interface Sent {
  body: Body;
  entry: number;
  settle: (failure?: string) => void;
}

const placeOf = ({ school_id, dormitory_id, building_id }: Body) => [school_id, dormitory_id, building_id].join();

/** Sends a new leave, or the change of one, and resolves to what went wrong, if anything did. */
export function useLeaveSender({ role, role_id }: LeaveParams, leave?: StaffLeave) {
  const { user } = useUser();
  const own = { user_id: user?.id, user_name: user?.name, role, ...(role_id && { [`${role}_id`]: role_id }) };
  const [send] = useCreate({
    ...newLeave(),
    refreshes: [leaveList().name],
    stored: leave,
    amend: (held, { body }: Sent) => (placeOf(held) === placeOf(body) ? { ...changeLeave(held.id), body } : undefined),
    withdraw: ({ id }) => removeLeave(id),
    apart: ({ entry }) => String(entry),
    showError: false,
    onSuccess: (_, { settle }) => settle(),
    onError: (message, { settle }) => settle(message),
  });

  /** By place, the leave that isn't stored yet for all that is known. */
  const open = useRef(new Map<string, number>()).current;
  const count = useRef(0);
  /** A place that isn't asked any more leaves its own to a new one: what has reached it is taken back. */
  const entryFor = (place: string, asked: Body[]) => {
    const left = [...open.keys()].find((one) => !asked.some((body) => placeOf(body) === one)) ?? "";
    const entry = open.get(place) ?? open.get(left) ?? ++count.current;
    if (!open.has(place)) open.delete(left);
    open.set(place, entry);
    return entry;
  };

  /** `asked` are all places that are asked at once. */
  return async (written: Body, asked: Body[]): Promise<string | undefined> => {
    const place = placeOf(written);
    // Whoever has signed in meanwhile isn't told.
    let failure: string | undefined = "";
    const settle = (message?: string) => {
      failure = message;
      if (message === undefined) open.delete(place);
    };
    await send({ body: { ...written, ...own }, entry: entryFor(place, asked), settle });
    return failure;
  };
}
