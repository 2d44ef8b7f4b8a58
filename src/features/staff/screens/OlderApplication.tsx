import type { ScreenProps } from "../../../components/page/routes";
import { refresh, useQuery } from "../../../core/queries";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import { type OlderForm, type OlderFormName, olderBody, olderForms } from "../apply/older/forms";
import { OlderSteps } from "../apply/older/OlderSteps";
import { applyAsBefore, olderApplications } from "../apply/requests";

/** The older screen to apply for a role, with one decision for all places. */
export default function OlderApplication({ route }: ScreenProps<{ role: OlderFormName }>) {
  const { role } = route.params;
  const form: OlderForm = olderForms[role];
  const { user } = useUser();
  const applications = olderApplications(role);
  const read = useQuery({ ...applications, showError: false, keepPreviousData: true });
  const refreshes = [applications.name, "sekolah", "asrama", "library_building"];
  const [send, { isLoading }] = useCreate({ ...applyAsBefore(role), refreshes });
  return (
    <OlderSteps
      form={form}
      read={read}
      applicationIn={(reply) => reply[role]}
      onRefresh={() => refresh(...refreshes)}
      sending={isLoading}
      onSend={(chosen, lists) => user && send({ body: olderBody(role, { user, chosen, lists }) })}
    />
  );
}
