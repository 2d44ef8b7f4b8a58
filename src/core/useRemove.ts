import { type MutationOptions, useMutation, type Variables } from "./mutations";
import { type Call, exchange } from "./request";

/** A form that made something before the latest one can't know whether it is still there. */
export const deletions = { made: 0 };

/** `useMutation` for a deletion: an entry that has gone already, as after a try without a reply, is deleted, too. */
export const useRemove = <Data, V extends Variables = Variables>(options: Call<Data> & MutationOptions<Data, V>) =>
  useMutation<Data, V>(options, async (call) => {
    const outcome = await exchange(call);
    deletions.made++;
    return outcome.end === "refused" && outcome.httpStatus === 404 ? { ...outcome, end: "done" } : outcome;
  });
