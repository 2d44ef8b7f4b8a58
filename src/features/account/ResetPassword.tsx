import { ResetForm } from "../credentials";
import { resetPassword } from "./requests";

/** Has a new password sent to an account's owner. */
export const ResetPassword = ({ account, onDone }: { account: string; onDone: () => void }) => (
  <ResetForm
    secret="password"
    question="Kirim password baru via SMS?"
    call={(bySms) => resetPassword(account, bySms)}
    disabled={!account}
    leave={onDone}
  />
);
