export { BirthPlace } from "./identity/BirthPlace";
export { ChoiceField } from "./identity/ChoiceField";
export { introScreens } from "./introScreens";
export { VerificationInfo } from "./VerificationInfo";
export { VerifyPhoneModal } from "./VerifyPhoneModal";
