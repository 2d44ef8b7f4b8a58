import { useState } from "react";
import { PagedList } from "../../../components/list/PagedList";
import { showToast } from "../../../core/messages";
import { useMutation, type Variables } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import { path } from "../../../core/request";
import { useUser } from "../../../core/user";
import type { AlumniConnection } from "../records";
import { connectionList, decideContact } from "../requests";
import { ConnectionRow } from "./ConnectionRow";

const keyOf = ({ uid1, uid2, created_on }: AlumniConnection) => `${uid1} ${uid2} ${created_on}`;

interface Decision extends Variables {
  key: string;
}

/** The people with whom the user is in contact, and the requests that are still open. */
export function Requests() {
  const { user } = useUser();
  const list = connectionList(user?.id);
  // The request that the user has just answered. The list shows it as open until it has loaded anew, and a second tap
  // would answer it again.
  const [answered, setAnswered] = useState("");
  const [decide, { isLoading }] = useMutation<unknown, Decision>({
    ...decideContact(),
    onSuccess: (_, { key }) => {
      setAnswered(key);
      showToast("Aksi berhasil.");
    },
    onSettled: () => refresh(list.name),
  });
  const answer = (connection: AlumniConnection) => (req_decision: "approve" | "reject") => {
    const params = path`?requestor=${connection.uid1}`;
    decide({ key: keyOf(connection), addOnUrl: params, body: { req_decision, req_approver: user?.id, params } });
  };
  return (
    <PagedList<AlumniConnection>
      query={list}
      keyExtractor={keyOf}
      renderItem={({ item }) => (
        <ConnectionRow
          connection={item}
          me={user?.id}
          onDecide={isLoading || answered === keyOf(item) ? undefined : answer(item)}
        />
      )}
      emptyMessage="Tidak Ada Data"
    />
  );
}
