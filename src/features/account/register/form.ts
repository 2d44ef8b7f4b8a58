import { createContext, useContext } from "react";
import { Linking } from "react-native";
import { join } from "../../../core/endpoints";
import { showAlert, showToast } from "../../../core/messages";
import { navigate } from "../../../core/navigation";
import { setFitur } from "../../../core/slices/main";
import { store } from "../../../core/store";
import { contacts } from "../../../settings/environment";
import type { Country } from "../countries";
import { enter, goHome } from "../enter";
import type { SignedIn } from "../requests";

/** What the user has entered at the sign-in. */
export interface HandedOver {
  hp: string;
  pesantren_code: string;
  country: Country;
}

const policy = join(contacts.website, "privacy-policy.html");

/** What differs between the registration in a window (`modal`) and the one on a screen of its own. */
export const forms = {
  modal: {
    refuse: (message: string) => showAlert({ title: "Tidak dapat melanjutkan registrasi.", message, btnLabel: "Baik" }),
    consentMissing: "Harap setujui Kebijakan Privasi.",
    openPolicy: () => void Linking.openURL(policy),
    /** Taps count on a whole line, not only on its link or box. */
    wholeLines: true,
    unpinsFeatures: true,
  },
  screen: {
    refuse: (message: string) => showToast(message),
    consentMissing: "Harap setujui Kebijakan Privasi",
    openPolicy: () => navigate("webview", { title: "Kebijakan Privasi", url: policy }),
    wholeLines: false,
    unpinsFeatures: false,
  },
};

interface RegisterForm {
  form: (typeof forms)[keyof typeof forms];
  handedOver?: HandedOver;
  /** Closes the window, if the registration is in one. */
  leave: () => void;
  /** Closes the window, and the sign-in from which it was opened. */
  leaveAll: () => void;
}

const nothing = () => {};
export const RegisterContext = createContext<RegisterForm>({ form: forms.screen, leave: nothing, leaveAll: nothing });
export const useRegisterForm = () => useContext(RegisterContext);

/** Gives the function that ends a registration. It signs the user in and opens the home tab. */
export function useRegistered(isNew: boolean) {
  const { form, leaveAll } = useRegisterForm();
  return (answer: SignedIn) => {
    if (!enter(answer)) return;
    showToast("Pendaftaran berhasil.");
    if (isNew && form.unpinsFeatures) store.dispatch(setFitur([]));
    leaveAll();
    goHome();
  };
}
