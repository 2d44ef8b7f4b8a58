import { Button } from "../../../components/look/Button";
import { MainButton } from "../../../components/look/MainButton";
import { StatusCard } from "../../../components/look/StatusCard";
import { Loading } from "../../../components/page/Loading";
import type { ScreenProps } from "../../../components/page/routes";
import { refresh, useQuery } from "../../../core/queries";
import type { ReadState } from "../../../core/useReads";
import { getProfessionName } from "../../roles";
import { ApplicationGate } from "../apply/ApplicationGate";
import { ApplicationPage, AskAdmin } from "../apply/ApplicationPage";
import { RolePlaces } from "../apply/RolePlaces";
import type { RoleVerification } from "../apply/records";
import { remarksOf } from "../apply/remarks";
import { roleVerification } from "../apply/requests";
import { useHandOver } from "../apply/useHandOver";
import { useRoleApplication } from "../apply/useRoleApplication";

interface Params {
  role: string;
  /** Set if the user already has the role and applies for more places. */
  fromProfile?: boolean;
}

/** Applies to the administrators for a role, at places that the user chooses. */
export default function RoleVerificationScreen({ route }: ScreenProps<Params>) {
  // Not cached, so that the page shows the administrators' latest decision whenever it opens.
  const call = { ...roleVerification(route.params.role), cacheTime: 0 };
  const read = useQuery({ ...call, showError: false, keepPreviousData: true });
  return (
    <ApplicationGate read={read}>
      {(applications) => <Application {...route.params} {...{ call, read, applications }} />}
    </ApplicationGate>
  );
}

interface ApplicationProps extends Params {
  call: ReturnType<typeof roleVerification>;
  read: ReadState<RoleVerification>;
  applications?: RoleVerification;
}

function Application({ role, fromProfile = false, call, read, applications = {} }: ApplicationProps) {
  const form = useRoleApplication(role, call, applications);
  const { list, application, submit, sending } = form;
  const decisions = application?.verifications?.[list?.kind ?? "status"] ?? [];
  const given = !fromProfile && decisions.some(({ decision }) => decision === "approved");
  useHandOver(role, given);
  if (given) return <Loading loading type="flat" />;

  const name = getProfessionName(role);
  // After the sending the page loads anew, and only then shows the places that were sent.
  const busy = sending || read.isFetching;
  const rejected = decisions.some(({ decision }) => decision === "rejected");
  return (
    <ApplicationPage
      role={role}
      refreshing={read.isFetching}
      onRefresh={() => refresh(call.name, "schools", "domitories")}
      buttons={[
        application && <AskAdmin key="ask" about={`Telah melakukan Verifikasi sebagai *${name}*`} />,
        !list && rejected && <Button key="repeat" label="Kirim Ulang" loading={busy} onPress={submit} />,
        (list || !application) && (
          <MainButton
            key="send"
            label={application ? "Kirim Permintaan" : `Verifikasi Sebagai ${name}`}
            loading={busy}
            onPress={submit}
          />
        ),
      ]}
    >
      {list && rejected && (
        <StatusCard
          title="Informasi"
          message={'Verifikasi yang ditolak akan otomatis terkirim ulang jika anda menekan "Kirim Permintaan"'}
        />
      )}
      {!list && <StatusCard {...remarksOf(role, decisions[0]?.school_name ?? "", decisions[0])} />}
      <RolePlaces role={role} form={form} />
    </ApplicationPage>
  );
}
