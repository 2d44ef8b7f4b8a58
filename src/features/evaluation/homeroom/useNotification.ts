import { closeAlert, showAlert, showToast } from "../../../core/messages";
import { useMutation } from "../../../core/mutations";
import type { LksEvaluation } from "./records";
import { notifyGuardians } from "./requests";
import { getEvaluationTitle } from "./titles";

/** Tells a student's guardians of an evaluation: at once, or once the teacher has agreed. */
export function useNotification(student: string) {
  const [send] = useMutation({
    ...notifyGuardians(),
    // By then the question or the form has closed.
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
