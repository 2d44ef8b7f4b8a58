export { CreatePINModal } from "./CreatePINModal";
export { ResetForm } from "./ResetForm";
