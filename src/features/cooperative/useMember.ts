import { useList } from "../../core/queries";
import { memberList } from "./requests";

/** The account's memberships, and the one that is looked at. */
export function useMember(index = 0) {
  const read = useList({ ...memberList(), loginedOnly: true });
  return { read, members: read.data, member: read.data?.[index] };
}
