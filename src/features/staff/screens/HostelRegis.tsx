import type { ScreenProps } from "../../../components/page/routes";
import { refresh } from "../../../core/queries";
import { hostelForm } from "../apply/older/forms";
import { OlderSteps } from "../apply/older/OlderSteps";
import { dutyApplications } from "../apply/requests";
import { useDutyApplication } from "../apply/useDutyApplication";

/** Applies for a duty in the dormitories. The user has chosen the duty on the screen before. */
export default function HostelRegis({ route }: ScreenProps<{ role: "laundry" | "catering" }>) {
  const { role } = route.params;
  const { read, application, apply, sending } = useDutyApplication(role);
  return (
    <OlderSteps
      form={hostelForm}
      read={read}
      applicationIn={() => application}
      onRefresh={() => refresh(dutyApplications(role).name, "asrama")}
      sending={sending}
      onSend={apply}
    />
  );
}
