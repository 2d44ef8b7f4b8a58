import { type MutationOptions, useMutation, type Variables } from "./mutations";
import { type Call, exchange } from "./request";

/** `useMutation` for a deletion: an entry that has gone already, as after a try without a reply, is deleted, too. */
export const useRemove = <Data, V extends Variables = Variables>(options: Call<Data> & MutationOptions<Data, V>) =>
  useMutation<Data, V>(options, async (call) => {
    const outcome = await exchange(call);
    return outcome.end === "refused" && outcome.httpStatus === 404 ? { ...outcome, end: "done" } : outcome;
  });
