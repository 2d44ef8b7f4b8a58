import { usePreventRemove } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { useForm, useFormState } from "react-hook-form";
import type { ScrollView as NativeScrollView } from "react-native";
import { RecordForm } from "../../../components/form/RecordForm";
import { useOpenField } from "../../../components/form/useOpenField";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { askToLeave } from "../../../core/askToLeave";
import { showToast } from "../../../core/messages";
import { isOne } from "../../../core/roles";
import { Box } from "../../../core/theme";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import type { Village } from "../records";
import { useVillage } from "../register/PlaceField";
import { StepButtons } from "../register/StepButtons";
import { type Reviewed, StepHeader } from "../register/StepHeader";
import { registrationSteps } from "../register/steps";
import { blankValues, type RegistrationValues, requestOf, storedValues } from "../register/values";
import { register, registrationCheck } from "../requests";

interface RegisterParams {
  /** One that was sent before: it is read, not sent again. */
  initialData?: Reviewed;
  /** Chosen on the map. */
  lat?: number;
  long?: number;
}

const stay = "Lanjut Mengisi";

/** Asks, step by step, to be recorded as a former pupil. */
export default function Register({ route, navigation }: ScreenProps<RegisterParams | undefined>) {
  const { initialData: reviewed, lat, long } = route.params ?? {};
  const { user } = useUser();
  const form = useForm<RegistrationValues>({
    mode: "all",
    defaultValues: reviewed ? storedValues(reviewed) : blankValues(user),
  });
  const { errors } = useFormState(form);
  const [current, setCurrent] = useState(0);
  const [sent, setSent] = useState(false);
  const page = useRef<NativeScrollView>(null);
  const village = useVillage(form.watch("point"), reviewed);
  const steps = registrationSteps({ form, openField: useOpenField(), village });
  const { rows = [] } = steps[current] ?? {};
  const last = current === steps.length - 1;

  const [send, { isLoading }] = useCreate({
    ...register(),
    held: registrationCheck(),
    find: ([check]) => (isOne(check?.alumni) ? check : undefined),
    onSuccess: () => {
      setSent(true);
      showToast("Berhasil mengajukan pendaftaran alumni, silahkan menunggu hingga disetujui");
    },
  });

  usePreventRemove(!reviewed && !sent, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    // The end of a session asks nobody.
    if (action.type === "RESET") leave();
    else askToLeave(stay, leave, { dismissable: true });
  });
  useEffect(() => {
    if (sent) navigation.goBack();
  }, [sent, navigation]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new point of the map changes the form
  useEffect(() => {
    if (lat !== undefined && long !== undefined && last && !reviewed)
      form.setValue("point", { lat, long }, { shouldValidate: true });
  }, [lat, long]);

  const go = (step: number) => {
    setCurrent(step);
    form.clearErrors();
    page.current?.scrollTo({ y: 0 });
  };
  const next = async () => {
    if (!(await form.trigger(rows.map(({ name }) => name)))) return;
    if (last) send({ body: requestOf(form.getValues(), village.data as Village | undefined, user) });
    else go(current + 1);
  };
  const back = () => {
    if (current > 0) go(current - 1);
    else if (reviewed) askToLeave(stay, navigation.goBack, { dismissable: true });
    else navigation.goBack();
  };
  return (
    <Container loading={isLoading}>
      <StepHeader
        names={steps.map(({ name }) => name)}
        current={current}
        complete={!Object.keys(errors).length}
        reviewed={reviewed}
      />
      <ScrollView ref={page} style={{ flex: 1 }} contentContainerStyle={{ padding: 8, paddingBottom: 24 }}>
        <Box flexDirection="row" flexWrap="wrap" alignItems="flex-start">
          {rows.map((row) => (
            <Box key={row.name} width={row.half ? "50%" : "100%"} paddingHorizontal="s">
              <RecordForm form={form} rows={[row]} />
            </Box>
          ))}
        </Box>
      </ScrollView>
      <StepButtons
        first={current === 0}
        last={last}
        onNext={last && reviewed ? undefined : next}
        onBack={back}
        busy={last && village.isLoading}
      />
    </Container>
  );
}
