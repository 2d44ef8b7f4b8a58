import { showToast } from "../../../core/messages";
import { useMutation } from "../../../core/mutations";
import { goBack } from "../../../core/navigation";
import { refresh } from "../../../core/queries";
import { load, pageOf } from "../../../core/reads";
import { exchange } from "../../../core/request";
import { useLeave } from "../../../core/useLeave";
import type { Registrant } from "../records";
import { cancelRegistration, registrantList } from "../requests";
import { nameOf } from "../status";

const isGone = (nup: string) =>
  load({ ...registrantList(nup), needsData: true, optional: true }, false).then(
    ({ data }) => !pageOf<Registrant>(data).items.some((registrant) => String(registrant.nup) === String(nup)),
    () => false,
  );

/**
 * Cancels a registration. After a failure it looks whether the registration is gone: if an earlier try has cancelled it
 * without a reply, the service refuses the next one.
 */
export function useCancellation(registrant: Registrant) {
  const { nup } = registrant;
  const leave = useLeave();
  return useMutation(
    {
      ...cancelRegistration(nup),
      onSuccess: () => {
        leave(goBack);
        setTimeout(() => showToast(`Pendaftaran ${nameOf(registrant)} telah di batalkan.`), 1000);
      },
      onSettled: () => refresh("ppdb_student_list"),
    },
    async (call) => {
      const outcome = await exchange(call);
      const hasFailed = outcome.end === "refused" || outcome.end === "unknown";
      return hasFailed && (await isGone(nup)) ? { end: "done", message: "" } : outcome;
    },
  );
}
