import { backend } from "../backend/app";
import type { Phone } from "./phone";

/** Puts on the phone what it keeps of somebody who has signed in and seen the introduction. */
export async function signedIn(phone: Phone, number: string) {
  const { session, ...user } = backend.signIn(number);
  const state = JSON.stringify({ main: { user, onboarded: false } });
  await phone.page.addInitScript(
    ([state, session, owner]) => {
      // What the application frames has no session.
      if (self !== top || sessionStorage.getItem("Dunavi_storage")) return;
      sessionStorage.setItem("Dunavi_storage", state);
      sessionStorage.setItem("session", session);
      sessionStorage.setItem("session_owner", owner);
    },
    [state, session, `${user.id}`] as const,
  );
}

/** The same of a visitor who has seen the introduction, with what else the phone remembers. */
export const introduced = (phone: Phone, more: object = {}) =>
  phone.page.addInitScript(
    (state) => {
      if (self === top) localStorage.Dunavi_storage ??= state;
    },
    JSON.stringify({ main: { onboarded: false, ...more } }),
  );
