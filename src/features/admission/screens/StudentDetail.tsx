import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { ScrollView } from "react-native";
import { Container } from "../../../components/page/Container";
import { Loaded } from "../../../components/page/Loaded";
import { RefreshControl } from "../../../components/page/RefreshControl";
import type { ScreenProps } from "../../../components/page/routes";
import { onComeBack } from "../../../core/comeBack";
import { refresh, useList, useQuery } from "../../../core/queries";
import { justRead } from "../../../core/reads";
import { RegistrationForm } from "../detail/RegistrationForm";
import { RegistrationPayment } from "../detail/RegistrationPayment";
import { RegistrationStatus } from "../detail/RegistrationStatus";
import { RegistrationStep, type StepId } from "../detail/RegistrationStep";
import { StudentItem } from "../detail/StudentItem";
import type { FormFee, Registrant } from "../records";
import { formFee, registrantDetail, registrationCalendar } from "../requests";

interface DetailParams {
  data: Pick<Registrant, "nup">;
  /** Set if the family has just registered the child, which proves that the school takes registrations. */
  registrationAvailable?: boolean;
}

/** A registration with its steps, from the fee for the form to the school's decision. */
export default function StudentDetail({ route }: ScreenProps<DetailParams>) {
  const { data, registrationAvailable } = route.params;
  // Loads only while this screen shows, and so anew when the family comes back from a form or a payment.
  const detail = useQuery({ ...registrantDetail(data.nup), enabled: useIsFocused() });
  // Also loads anew when the family comes back to the application: they may have paid in their bank's.
  useEffect(() => onComeBack(() => refresh("ppdb_student_detail")), []);
  return (
    <Container>
      <ScrollView
        contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}
        refreshControl={
          <RefreshControl
            refreshing={false}
            onRefresh={() => refresh("ppdb_student_detail", "ppdb_form_fee", "ppdb_schools", "ppdb_documents")}
          />
        }
      >
        <Loaded read={detail}>{(registrant) => <Steps {...{ registrant, detail, registrationAvailable }} />}</Loaded>
      </ScrollView>
    </Container>
  );
}

interface StepsProps extends Pick<DetailParams, "registrationAvailable"> {
  registrant: Registrant;
  detail: ReturnType<typeof useQuery<Registrant>>;
}

function Steps({ registrant, detail, registrationAvailable }: StepsProps) {
  const fees = useList(formFee(registrant.nup, registrant.school_id));
  const calendar = useList({ ...registrationCalendar(), showError: false });
  const [chosen, choose] = useState<StepId>();

  const fee: FormFee | undefined = fees.data?.[0];
  const settled = !!fees.data && (!fee || !!registrant.paid_regform_on);
  const finished = settled && !!registrant.disease_remarks;
  const due = fees.data && (finished ? "waiting" : settled ? "input-data" : "payment");
  const lastDue = useRef(due);
  const open =
    registrationAvailable || calendar.data?.some(({ school_id }) => String(school_id) === String(registrant.school_id));
  // Without knowing whether the school still takes registrations, nobody can pay the fee.
  const payment = {
    data: settled || open !== undefined ? fees.data : undefined,
    error: fees.error ?? calendar.error,
    refetch: () => refresh("ppdb_form_fee", "ppdb_registration_calendar"),
  };
  // When the family has finished a step, the next one opens. The first load finishes no step, so it doesn't change the
  // step that the family has chosen meanwhile.
  useEffect(() => {
    if (lastDue.current && lastDue.current !== due) choose(undefined);
    lastDue.current = due;
  }, [due]);
  const active = chosen ?? due ?? "payment";

  return (
    <>
      <StudentItem data={registrant} isFinished={finished} />
      <RegistrationStep active={active} setActive={choose} />
      {active === "payment" && (
        <Loaded read={payment}>{() => <RegistrationPayment data={registrant} fee={fee} open={open} />}</Loaded>
      )}
      {active === "input-data" && (
        <Loaded read={justRead(detail)}>{(data) => <RegistrationForm data={data} paymentFinished={settled} />}</Loaded>
      )}
      {active === "waiting" && <RegistrationStatus data={registrant} isFinished={finished} />}
    </>
  );
}
