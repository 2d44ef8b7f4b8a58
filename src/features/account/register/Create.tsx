import { useState } from "react";
import { useForm } from "react-hook-form";
import TextFormInput from "../../../components/form/TextFormInput";
import { MainButton } from "../../../components/look/MainButton";
import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { firstRefusal, validateEmail } from "../../../helpers/validation";
import { signUp } from "../requests";
import { useAttempt } from "../useAttempt";
import { Consent } from "./Consent";
import { useRegistered, useRegisterForm } from "./form";

/** The last step of the registration for a new number, which makes the account. */
export default function Create({
  route,
}: ScreenProps<{ data: Record<"app_code" | "phone" | "phone_country", string> }>) {
  const { form } = useRegisterForm();
  const { control, getValues } = useForm({ defaultValues: { name: "", email: "", password: "" } });
  const [agreed, setAgreed] = useState(false);
  const { attempt, sending } = useAttempt();
  const registered = useRegistered(true);
  const submit = () => {
    const { name, email, password } = getValues();
    const refusal = firstRefusal([
      [!name, "Harap isi nama."],
      [!password, "Harap isi password."],
      [!validateEmail(email), "Harap isi email dengan benar."],
      [!agreed, form.consentMissing],
    ]);
    if (refusal) return form.refuse(refusal);
    attempt(signUp({ ...route.params.data, name, email, password }), registered);
  };
  return (
    <FormPage>
      <TextFormInput
        label="Nama Lengkap"
        name="name"
        control={control}
        hints="Gunakan nama asli Anda"
        autoCapitalize="words"
        autoComplete="name"
        textContentType="name"
      />
      <TextFormInput
        label="Email"
        name="email"
        control={control}
        noSpaces
        inputMode="email"
        autoCapitalize="none"
        autoComplete="email"
        textContentType="emailAddress"
      />
      <TextFormInput
        label="Password"
        name="password"
        control={control}
        secure
        autoComplete="new-password"
        textContentType="newPassword"
      />
      <Consent value={agreed} onChange={setAgreed} />
      <MainButton label="Daftar" loading={sending} onPress={submit} />
    </FormPage>
  );
}
