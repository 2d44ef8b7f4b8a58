import { useRef } from "react";
import { useMutation, type Variables } from "../../../core/mutations";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import type { LeaveParams } from "../records";
import type { StaffLeave } from "./records";
import { changeLeave, leaveList, newLeave } from "./requests";

type Sent = Variables & { body: Partial<StaffLeave>; settle: (failure?: string) => void };

type Body = Sent["body"];

const places = ["school_id", "dormitory_id", "building_id"] as const;
/** What makes two requests the same; the service may write the evidence's address in another way. */
const fields = [...places, "from", "to", "excuse", "remarks"] as const;
const agree = (a: Body, b: Body, on: readonly (keyof StaffLeave)[]) =>
  on.every((field) => String(a[field] ?? "") === String(b[field] ?? ""));

const outcomes = {
  showError: false,
  onSuccess: (_: unknown, { settle }: Sent) => settle(),
  onError: (message: string, { settle }: Sent) => settle(message || "Tidak diketahui."),
};

/** Sends a new leave, or the change of one, and resolves to what went wrong, if anything did. */
export function useLeaveSender({ role, role_id }: LeaveParams, leave?: StaffLeave) {
  const { user } = useUser();
  const own = { user_id: user?.id, user_name: user?.name, role, ...(role_id && { [`${role}_id`]: role_id }) };

  /** One of these may be there although no answer came. */
  const sent = useRef<Body[]>([]).current;
  const sentTo = (place: Body) => sent.filter((body) => agree(body, place, places));
  const [create] = useCreate({
    ...newLeave(),
    ...outcomes,
    held: leaveList(user?.id, role),
    find: (leaves, { body }: Sent) =>
      leaves.find((held) => sentTo(body).some((earlier) => agree(held, earlier, fields))),
    amend: ({ id }, { body }) =>
      sentTo(body).every((earlier) => JSON.stringify(earlier) === JSON.stringify(body))
        ? undefined
        : { ...changeLeave(id), body },
    apart: ({ body }) => JSON.stringify(places.map((place) => body[place])),
  });
  const [change] = useMutation({ ...changeLeave(leave?.id), ...outcomes });

  return async (written: Body): Promise<string | undefined> => {
    const body = { ...written, ...own };
    sent.push(body);
    // Whoever has signed in meanwhile isn't told.
    let failure: string | undefined = "";
    const settle = (message?: string) => {
      failure = message;
    };
    await (leave ? change : create)({ body, settle });
    return failure;
  };
}
