export { introScreens } from "./introScreens";
export { kycRoutes } from "./routes";
export { VerificationInfo } from "./VerificationInfo";
export { VerifyPhoneModal } from "./VerifyPhoneModal";
