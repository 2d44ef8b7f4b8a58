import { useForm } from "react-hook-form";
import TextFormInput from "../../components/form/TextFormInput";
import { MainButton } from "../../components/look/MainButton";
import { FormPage } from "../../components/page/FormPage";
import { showToast } from "../../core/messages";
import { useAppSelector } from "../../core/store";
import { firstRefusal } from "../../helpers/validation";
import type { CredentialChange, Secrets } from "./changes";
import { useChange } from "./useChange";

const nothing: Secrets = { old: "", fresh: "", repeated: "", password: "" };

interface CredentialFormProps {
  change: CredentialChange;
  leave: () => void;
  /** How long, in milliseconds, the screen stays after a success. */
  wait?: number;
}

/** Changes a PIN or a password. What the user types is kept in this form only, which empties after a success. */
export function CredentialForm({ change, leave, wait }: CredentialFormProps) {
  const { fields, digits, length, button } = change;
  const { control, getValues, reset } = useForm({ defaultValues: nothing });
  const demo = useAppSelector(({ api }) => api.mode === "dev");
  const [send, busy] = useChange(leave, wait);

  const submit = () => {
    const typed = getValues();
    const refusal = firstRefusal(change.refusals(typed, demo));
    if (refusal) return showToast(refusal);
    send(change.call(typed), () => {
      reset();
      return change.done;
    });
  };
  return (
    <FormPage>
      {(Object.keys(fields) as (keyof Secrets)[]).map((name) => {
        const isPin = digits && name !== "password";
        return (
          <TextFormInput
            key={name}
            control={control}
            name={name}
            label={fields[name]}
            secure
            number={isPin}
            maxLength={isPin ? length : undefined}
            autoComplete={name === "old" || name === "password" ? "current-password" : "new-password"}
          />
        );
      })}
      <MainButton label={button} loading={busy} onPress={submit} />
    </FormPage>
  );
}
