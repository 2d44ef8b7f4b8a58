import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { replace } from "../../../core/navigation";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import { useUnsaved } from "../../../core/useUnsaved";
import { dayOf } from "../../../helpers/dates";
import type { LaundryCloth } from "../records";
import { isKept, type Report } from "../report";
import { newRecord, washingHistory } from "../requests";
import { type Owner, type WashingBody, washingBody } from "./washing";

/** Records a step of one garment, after which the history stands in the form's place. */
export function useWashing(cloth: LaundryCloth, isChanged: boolean, owner?: Owner) {
  const withoutAsking = useUnsaved(isChanged);
  const { user } = useUser();
  const { isFocused } = useNavigation();
  const [opened] = useState(() => dayOf());
  const [send, { isLoading }] = useCreate({
    ...newRecord("laundry"),
    held: washingHistory(user?.id, opened, dayOf(), cloth.student_id),
    // A step needs no photo: among the new records it is known by all that was said of it.
    find: (records, { body }: { body: WashingBody }) =>
      records.find((one) => one.cloth_code === body.cloth_code && isKept(one, body)),
    onSuccess: () => isFocused() && withoutAsking(() => replace("laundry_history")),
  });
  const save = (report: Report, room?: number) => {
    if (isFocused()) send({ body: washingBody(user, cloth, report, room, owner) });
  };
  return [save, isLoading] as const;
}
