import { useNavigation } from "@react-navigation/native";
import { showToast } from "../../../core/messages";
import { replace } from "../../../core/navigation";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { useUser } from "../../../core/user";
import type { LaundryCloth } from "../records";
import type { Report } from "../report";
import { newRecord } from "../requests";
import { type Owner, washingBody } from "./washing";

/** Records a step of a garment's laundry, then replaces the form by the history. */
export function useWashing(cloth: LaundryCloth, isChanged: boolean, owner?: Owner) {
  const leave = useLeave(isChanged);
  const { user } = useUser();
  const { isFocused } = useNavigation();
  const [send, { isLoading }] = useCreate({
    ...newRecord("laundry"),
    refreshes: ["laundry_histories"],
    onSuccess: () => {
      if (!leave(() => replace("laundry_history"))) showToast(`Data cucian ${cloth.code} berhasil disimpan`);
    },
  });
  const save = (report: Report, room?: number) => {
    if (isFocused()) send({ body: washingBody(user, cloth, report, room, owner) });
  };
  return [save, isLoading] as const;
}
