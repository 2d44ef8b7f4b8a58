import { useList } from "../../core/queries";
import { memberList } from "./requests";

/** The memberships of the user's account, and the one at `index`, which the screen is about. */
export function useMember(index = 0) {
  const read = useList({ ...memberList(), loginedOnly: true });
  return { read, members: read.data, member: read.data?.[index] };
}
