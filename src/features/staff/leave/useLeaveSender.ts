import { useMutation, type Variables } from "../../../core/mutations";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import type { LeaveParams } from "../records";
import type { StaffLeave } from "./records";
import { changeLeave, leaveList, newLeave } from "./requests";

type Sent = Variables & { body: Partial<StaffLeave>; settle: (failure?: string) => void };

/** What makes two requests the same; the service may write the evidence's address in another way. */
const fields = ["school_id", "dormitory_id", "building_id", "from", "to", "excuse", "remarks"] as const;

const outcomes = {
  showError: false,
  onSuccess: (_: unknown, { settle }: Sent) => settle(),
  onError: (message: string, { settle }: Sent) => settle(message || "Tidak diketahui."),
};

/** Sends a new leave, or the change of one, and resolves to what went wrong, if anything did. */
export function useLeaveSender({ role, role_id }: LeaveParams, leave?: StaffLeave) {
  const { user } = useUser();
  const own = { user_id: user?.id, user_name: user?.name, role, ...(role_id && { [`${role}_id`]: role_id }) };
  const [create] = useCreate({
    ...newLeave(),
    ...outcomes,
    held: leaveList(user?.id, role),
    find: (leaves, { body }: Sent) =>
      leaves.find((held) => fields.every((field) => String(held[field] ?? "") === String(body[field] ?? ""))),
    apart: ({ body }) => JSON.stringify([body.school_id, body.dormitory_id, body.building_id]),
  });
  const [change] = useMutation({ ...changeLeave(leave?.id), ...outcomes });

  return async (body: Partial<StaffLeave>): Promise<string | undefined> => {
    // Whoever has signed in meanwhile isn't told.
    let failure: string | undefined = "";
    const settle = (message?: string) => {
      failure = message;
    };
    await (leave ? change : create)({ body: { ...body, ...own }, settle });
    return failure;
  };
}
