import { useForm } from "react-hook-form";
import { showFailureSoon, showToast } from "../../../core/messages";
import { goBack, replace } from "../../../core/navigation";
import { load } from "../../../core/reads";
import { isOne } from "../../../core/roles";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { useUser } from "../../../core/user";
import type { Reviewed } from "../records";
import { register, registrationCheck } from "../requests";
import { useVillage } from "./useVillage";
import { blankValues, type RegistrationValues, requestOf, storedValues } from "./values";

/**
 * The form of a registration, the village of its address, and `send`. With `reviewed` it shows a registration that was
 * sent before.
 */
export function useRegistration(reviewed?: Reviewed) {
  const { user } = useUser();
  const leave = useLeave(!reviewed);
  const form = useForm<RegistrationValues>({
    mode: "all",
    defaultValues: reviewed ? storedValues(reviewed) : blankValues(user),
  });
  const village = useVillage(form.watch("point"), reviewed);
  const [create, { isLoading }] = useCreate({
    ...register(),
    refreshes: [registrationCheck().name],
    onSuccess: () => {
      leave(goBack);
      showToast("Berhasil mengajukan pendaftaran alumni, silahkan menunggu hingga disetujui");
    },
    onError: async (message) => {
      showFailureSoon(message);
      const check = await load(registrationCheck(), false).catch(() => undefined);
      // The service also refuses if an earlier try has arrived. The screen then shows that registration.
      if (isOne(check?.data?.alumni)) leave(() => replace("welcome"));
    },
    onUnknown: showFailureSoon,
  });
  const send = () => create({ body: requestOf(form.getValues(), village.data, user) });
  return { form, village, send, isSending: isLoading };
}
