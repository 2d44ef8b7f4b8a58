import { goBack } from "../../../core/navigation";
import { CredentialForm } from "../CredentialForm";
import { changedPin } from "../changes";

export default () => <CredentialForm change={changedPin} leave={goBack} />;
