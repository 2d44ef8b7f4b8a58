import { alertUnread } from "../../../components/capture/tellRead";
import { FormPage } from "../../../components/page/FormPage";
import { showFailure } from "../../../core/messages";
import { BRANCH_STUDENT_ID_TYPE, BRANCH_STUDENT_TYPE } from "../../../settings/app";
import { NumberForm } from "../../attendance";
import { useBorrower } from "../useBorrower";

/** Finds the pupil who borrows by their number, which the librarian types. */
export default function BorrowerNumberScreen() {
  const { byNumber, isLoading } = useBorrower({ onFailure: alertUnread });
  const tellNotFound = (nis: string) => () =>
    showFailure(`${BRANCH_STUDENT_TYPE} dengan ${BRANCH_STUDENT_ID_TYPE} ${nis} tidak ditemukan`);
  return (
    <FormPage>
      <NumberForm label="Simpan" loading={isLoading} onSubmit={(nis) => byNumber(nis, tellNotFound(nis))} />
    </FormPage>
  );
}
