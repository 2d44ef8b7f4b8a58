import { showAlert } from "../../core/messages";

export const alertFailure = (title: string) => showAlert({ alertType: "error", title, btnLabel: "OK" });
