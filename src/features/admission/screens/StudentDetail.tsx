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
  /** Somebody has just registered: the school takes registrations. */
  registrationAvailable?: boolean;
}

/** One registration, from the form's fee to the place at the school. */
export default function StudentDetail({ route }: ScreenProps<DetailParams>) {
  const { data, registrationAvailable } = route.params;
  // Whatever was filled in or paid meanwhile shows when the family comes back.
  const detail = useQuery({ ...registrantDetail(data.nup), enabled: useIsFocused() });
  // Families pay in their bank's application.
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
  const known = useRef(due);
  const open =
    registrationAvailable || calendar.data?.some(({ school_id }) => String(school_id) === String(registrant.school_id));
  // An unpaid fee can't be paid before it is known whether the school still takes registrations.
  const payment = {
    data: settled || open !== undefined ? fees.data : undefined,
    error: fees.error ?? calendar.error,
    refetch: () => refresh("ppdb_form_fee", "ppdb_registration_calendar"),
  };
  // Whatever was paid or filled in leads on. What is only learned now doesn't take anybody from the step they chose.
  useEffect(() => {
    if (known.current && known.current !== due) choose(undefined);
    known.current = due;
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
