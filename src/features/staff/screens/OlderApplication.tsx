import type { ScreenProps } from "../../../components/page/routes";
import { refresh, useQuery } from "../../../core/queries";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import { type OlderForm, type OlderFormName, olderBody, olderForms } from "../apply/older/forms";
import { OlderSteps } from "../apply/older/OlderSteps";
import type { Decision } from "../apply/records";
import { applyAsBefore, olderApplications } from "../apply/requests";

/** Asks for a role the older way. */
export default function OlderApplication({ route }: ScreenProps<{ role: OlderFormName }>) {
  const { role } = route.params;
  const form: OlderForm = olderForms[role];
  const { user } = useUser();
  const held = olderApplications(role);
  const read = useQuery({ ...held, showError: false, keepPreviousData: true });
  const reload = () => refresh(held.name, "sekolah", "asrama", "library_building");
  const [send, { isLoading }] = useCreate<unknown, Partial<Record<string, Decision>>>({
    ...applyAsBefore(role),
    held,
    find: ([now]) => now?.[role]?.decision === "waiting" || undefined,
    onSettled: reload,
  });
  return (
    <OlderSteps
      form={form}
      read={read}
      applicationIn={(all) => all[role]}
      onRefresh={reload}
      sending={isLoading}
      onSend={(chosen, lists) => user && send({ body: olderBody(role, { user, chosen, lists }) })}
    />
  );
}
