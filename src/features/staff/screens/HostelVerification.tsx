import { MainButton } from "../../../components/look/MainButton";
import { StatusCard } from "../../../components/look/StatusCard";
import { Loading } from "../../../components/page/Loading";
import type { ScreenProps } from "../../../components/page/routes";
import { showFailure } from "../../../core/messages";
import { refresh, useList } from "../../../core/queries";
import { ApplicationGate } from "../apply/ApplicationGate";
import { ApplicationPage, AskAdmin } from "../apply/ApplicationPage";
import { dormitories } from "../apply/application";
import { PlaceChoice } from "../apply/PlaceChoice";
import { remarksOf } from "../apply/remarks";
import { dutyApplications, placesOf } from "../apply/requests";
import { useDutyApplication } from "../apply/useDutyApplication";
import { useHandOver } from "../apply/useHandOver";
import { usePlaceChoice } from "../apply/usePlaceChoice";

/** Applies to the administrators for a duty in the dormitories: catering, laundry or driving. */
export default function HostelVerificationScreen({ route }: ScreenProps<{ role: string }>) {
  const { role } = route.params;
  const duty = useDutyApplication(role);
  const given = duty.application?.decision === "approved";
  useHandOver(role, given);
  if (given) return <Loading loading type="flat" />;
  // The key begins a new form when the service's reply has changed.
  return (
    <ApplicationGate read={duty.read}>
      {() => <Application key={JSON.stringify(duty.application)} role={role} {...duty} />}
    </ApplicationGate>
  );
}

const kind = "dormitories";

function Application({
  role,
  application,
  apply,
  sending,
  read,
}: { role: string } & ReturnType<typeof useDutyApplication>) {
  const dormitory = application?.dormitory ?? [];
  const schools = application?.school ?? [];
  const places = [...dormitory.map(({ name }) => name), ...schools.map(({ school_name }) => school_name)].join(", ");
  const { title, message, type } = remarksOf(role, places, application);
  const list = useList(placesOf(dormitories));
  const choice = usePlaceChoice(dormitory.map((place) => ({ ...place, kind })));
  const waiting = application?.decision === "waiting";
  const submit = () =>
    choice.chosen.length ? apply(choice.chosen) : showFailure("Pilih salah satu tempat anda bekerja");

  return (
    <ApplicationPage
      role={role}
      refreshing={read.isFetching}
      onRefresh={() => refresh(dutyApplications(role).name)}
      buttons={
        waiting ? (
          <AskAdmin about={message.replace("Anda", "Saya")} />
        ) : (
          <MainButton
            label={application ? "Kirim Ulang" : "Kirim Permintaan"}
            loading={sending || read.isFetching}
            onPress={submit}
          />
        )
      }
    >
      {application && <StatusCard title={title} message={message} type={type} />}
      {!waiting && (
        <PlaceChoice
          read={list}
          color="primary"
          isChosen={(place) => choice.has({ ...place, kind })}
          onPress={(place) => choice.toggle({ ...place, kind })}
          onAll={(places) => choice.add(places.map((place) => ({ ...place, kind })))}
        />
      )}
    </ApplicationPage>
  );
}
