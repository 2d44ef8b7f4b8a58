export { CreatePINModal } from "./CreatePINModal";
export { ResetForm } from "./ResetForm";
export { pinRoutes, securityRoutes } from "./routes";
