import { closeAlert, showAlert, showToast } from "../../../core/messages";
import { useMutation } from "../../../core/mutations";
import type { LksEvaluation } from "./records";
import { notifyGuardians } from "./requests";
import { getEvaluationTitle } from "./titles";

/** Sends a pupil's guardians a notice about an evaluation: `notify` at once, `ask` after the teacher has agreed. */
export function useNotification(student: string) {
  const [send] = useMutation({
    ...notifyGuardians(),
    // Waits until the question or the form has closed, which would take the message along.
    onSuccess: () => void setTimeout(() => showToast(`Notifikasi telah dikirim kepada wali ${student}`), 300),
  });
  const notify = ({ id }: LksEvaluation) => void send({ body: { report_id: id } });
  const ask = (evaluation: LksEvaluation) =>
    showAlert({
      alertType: "warning",
      title: "Kirim Notifikasi",
      message: `Anda akan mengirim notifikasi ${getEvaluationTitle(evaluation)} kepada wali ${student} ?`,
      leftBtnLabel: "Batal",
      btnLabel: "Kirim",
      onPress: () => {
        closeAlert();
        notify(evaluation);
      },
    });
  return { notify, ask };
}
