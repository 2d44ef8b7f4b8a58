import { useState } from "react";
import { useForm } from "react-hook-form";
import { showToast } from "../../../core/messages";
import { isOne } from "../../../core/roles";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import type { Reviewed } from "../records";
import { register, registrationCheck } from "../requests";
import { useVillage } from "./useVillage";
import { blankValues, type RegistrationValues, requestOf, storedValues } from "./values";

/** The form with what is looked up for it, and its sending. One that was sent before is there to be read. */
export function useRegistration(reviewed?: Reviewed) {
  const { user } = useUser();
  const [isSent, setSent] = useState(false);
  const form = useForm<RegistrationValues>({
    mode: "all",
    defaultValues: reviewed ? storedValues(reviewed) : blankValues(user),
  });
  const village = useVillage(form.watch("point"), reviewed);
  const [create, { isLoading }] = useCreate({
    ...register(),
    held: registrationCheck(),
    find: ([check]) => (isOne(check?.alumni) ? check : undefined),
    onSuccess: () => {
      setSent(true);
      showToast("Berhasil mengajukan pendaftaran alumni, silahkan menunggu hingga disetujui");
    },
  });
  const send = () => create({ body: requestOf(form.getValues(), village.data, user) });
  return { form, village, send, isSending: isLoading, isSent };
}
