import { forgetOthersDrafts } from "../../core/drafts";
import { showFailure } from "../../core/messages";
import { navigate } from "../../core/navigation";
import { setUser } from "../../core/slices/main";
import { store } from "../../core/store";
import { isPast } from "../../helpers/dates";
import type { SignedIn } from "./requests";

/** From here on the user is signed in on this phone; false for an answer without a session that lasts. */
export function enter(answer: Partial<SignedIn> | null): boolean {
  const { user, session } = answer ?? {};
  if (!user?.id || !session?.session) {
    showFailure("Sistem sedang dalam gangguan.");
    return false;
  }
  // The service has only just begun the session.
  if (isPast(session.expired_on)) {
    showFailure("Tanggal dan jam ponsel Anda tidak tepat. Harap sesuaikan, lalu masuk kembali.");
    return false;
  }
  store.dispatch(setUser({ ...user, session: session.session, session_expired: session.expired_on }));
  forgetOthersDrafts();
  return true;
}

/** To the first page of the home tab, also from one that lies over it there. */
export const goHome = () => navigate("main", { screen: "home", params: { screen: "homepage", pop: true } });
