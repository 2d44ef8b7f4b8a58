import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { ScrollView } from "react-native";
import { Container } from "../../../components/page/Container";
import { Loaded } from "../../../components/page/Loaded";
import { RefreshControl } from "../../../components/page/RefreshControl";
import type { ScreenProps } from "../../../components/page/routes";
import { refresh, useList, useQuery } from "../../../core/queries";
import { useResume } from "../../../core/useResume";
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
  useResume("ppdb_student_detail");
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
        <Loaded read={detail}>
          {(registrant) => <Steps registrant={registrant} registrationAvailable={registrationAvailable} />}
        </Loaded>
      </ScrollView>
    </Container>
  );
}

function Steps({ registrant, registrationAvailable }: { registrant: Registrant; registrationAvailable?: boolean }) {
  const fees = useList(formFee(registrant.nup, registrant.school_id));
  const { data: calendar } = useList({ ...registrationCalendar(), showError: false });
  const [active, setActive] = useState<StepId>("payment");

  const fee: FormFee | undefined = fees.data?.[0];
  const settled = !!fees.data && (!fee || !!registrant.paid_regform_on);
  const finished = settled && !!registrant.disease_remarks;
  const open =
    registrationAvailable || calendar?.some(({ school_id }) => String(school_id) === String(registrant.school_id));
  useEffect(() => {
    if (settled) setActive(finished ? "waiting" : "input-data");
  }, [settled, finished]);

  return (
    <>
      <StudentItem data={registrant} isFinished={finished} />
      <RegistrationStep active={active} setActive={setActive} />
      {active === "payment" && (
        <Loaded read={fees}>{() => <RegistrationPayment data={registrant} fee={fee} open={open} />}</Loaded>
      )}
      {active === "input-data" && <RegistrationForm data={registrant} paymentFinished={settled} />}
      {active === "waiting" && <RegistrationStatus data={registrant} isFinished={finished} />}
    </>
  );
}
