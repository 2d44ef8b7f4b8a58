import { goBack } from "../../../core/navigation";
import { CredentialForm } from "../CredentialForm";
import { changedPassword } from "../changes";

export default () => <CredentialForm change={changedPassword} leave={goBack} />;
