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
  /** Opened by somebody who has the role, to ask for more places. */
  fromProfile?: boolean;
}

/** Asks the administrators for a role, at places of one's choice. */
export default function RoleVerificationScreen({ route }: ScreenProps<Params>) {
  // What the administrators decide meanwhile has to be seen at the next opening.
  const held = { ...roleVerification(route.params.role), cacheTime: 0 };
  const read = useQuery({ ...held, showError: false, keepPreviousData: true });
  return (
    <ApplicationGate read={read}>
      {(all) => <Application {...route.params} held={held} read={read} all={all} />}
    </ApplicationGate>
  );
}

interface ApplicationProps extends Params {
  held: ReturnType<typeof roleVerification>;
  read: ReadState<RoleVerification>;
  all?: RoleVerification;
}

function Application({ role, fromProfile = false, held, read, all = {} }: ApplicationProps) {
  const form = useRoleApplication(role, held, all);
  const { list, application, submit, sending } = form;
  const decisions = application?.verifications?.[list?.kind ?? "status"] ?? [];
  const given = !fromProfile && decisions.some(({ decision }) => decision === "approved");
  useHandOver(role, given);
  if (given) return <Loading loading type="flat" />;

  const name = getProfessionName(role);
  // What was just sent shows once the answer is read anew.
  const busy = sending || read.isFetching;
  const rejected = decisions.some(({ decision }) => decision === "rejected");
  return (
    <ApplicationPage
      role={role}
      refreshing={read.isFetching}
      onRefresh={() => refresh(held.name, "schools", "domitories")}
      buttons={
        <>
          {application && <AskAdmin about={`Telah melakukan Verifikasi sebagai *${name}*`} />}
          {!list && rejected && (
            <Button label="Kirim Ulang" loading={busy} onPress={submit} containerStyle={{ flex: 1 }} />
          )}
          {(list || !application) && (
            <MainButton
              label={application ? "Kirim Permintaan" : `Verifikasi Sebagai ${name}`}
              loading={busy}
              onPress={submit}
              containerStyle={{ flex: 1 }}
            />
          )}
        </>
      }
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
