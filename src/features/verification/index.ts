export { ChoiceField } from "./identity/ChoiceField";
export { Provinces } from "./identity/Provinces";
export { introScreens } from "./introScreens";
export { VerificationInfo } from "./VerificationInfo";
export { VerifyPhoneModal } from "./VerifyPhoneModal";
