export { introScreens } from "./introScreens";
export { VerificationInfo } from "./VerificationInfo";
export { VerifyPhoneModal } from "./VerifyPhoneModal";
