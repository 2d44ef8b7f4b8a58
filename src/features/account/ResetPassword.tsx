import { ResetForm } from "../credentials";
import { resetPassword } from "./requests";

/** Has the service send a new password to the owner of an account. */
export const ResetPassword = ({ account, onDone }: { account: string; onDone: () => void }) => (
  <ResetForm
    secret="password"
    question="Kirim password baru via SMS?"
    call={(bySms) => resetPassword(account, bySms)}
    disabled={!account}
    leave={onDone}
  />
);
