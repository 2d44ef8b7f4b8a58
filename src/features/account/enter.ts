import { forgetOthersDrafts } from "../../core/drafts";
import { showFailure } from "../../core/messages";
import { navigate } from "../../core/navigation";
import { setUser } from "../../core/slices/main";
import { store } from "../../core/store";
import type { SignedIn } from "./requests";

/** From here on the user is signed in on this phone; false for an answer that has no session in it. */
export function enter(answer: Partial<SignedIn> | null): boolean {
  const { user, session } = answer ?? {};
  if (!user?.id || !session?.session) {
    showFailure("Sistem sedang dalam gangguan.");
    return false;
  }
  store.dispatch(setUser({ ...user, session: session.session, session_expired: session.expired_on }));
  forgetOthersDrafts();
  return true;
}

export const goHome = () => navigate("main", { screen: "home" });
