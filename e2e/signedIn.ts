import { backend } from "../backend/app";
import type { Phone } from "./phone";

/** Signs somebody in without the forms: stores what the application stores for a user who has seen the introduction. */
export async function signedIn(phone: Phone, number: string) {
  const { session, ...user } = backend.signIn(number);
  const state = JSON.stringify({ main: { user, onboarded: false } });
  await phone.page.addInitScript(
    ([state, session, owner]) => {
      // Pages that the application shows in a frame get no session.
      if (self !== top || sessionStorage.getItem("Dunavi_storage")) return;
      sessionStorage.setItem("Dunavi_storage", state);
      sessionStorage.setItem("session", session);
      sessionStorage.setItem("session_owner", owner);
    },
    [state, session, `${user.id}`] as const,
  );
}

/** Stores what the application stores for a visitor who has seen the introduction. `more` is added to that. */
export const introduced = (phone: Phone, more: object = {}) =>
  phone.page.addInitScript(
    (state) => {
      if (self === top) localStorage.Dunavi_storage ??= state;
    },
    JSON.stringify({ main: { onboarded: false, ...more } }),
  );
