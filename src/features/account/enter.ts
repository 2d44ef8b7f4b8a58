import { forgetOthersDrafts } from "../../core/drafts";
import { showFailure } from "../../core/messages";
import { navigate } from "../../core/navigation";
import { setUser } from "../../core/slices/main";
import { store } from "../../core/store";
import { isPast } from "../../helpers/dates";
import type { SignedIn } from "./requests";

/** Signs the user in on this phone. Gives false if the service's reply has no valid session. */
export function enter(answer: Partial<SignedIn> | null): boolean {
  const { user, session } = answer ?? {};
  if (!user?.id || !session?.session) {
    showFailure("Sistem sedang dalam gangguan.");
    return false;
  }
  // The service has just begun this session. If it seems to be over, the phone's clock is wrong.
  if (isPast(session.expired_on)) {
    showFailure("Tanggal dan jam ponsel Anda tidak tepat. Harap sesuaikan, lalu masuk kembali.");
    return false;
  }
  store.dispatch(setUser({ ...user, session: session.session, session_expired: session.expired_on }));
  forgetOthersDrafts();
  return true;
}

/** Opens the first screen of the home tab, and closes those that lie over it. */
export const goHome = () => navigate("main", { screen: "home", params: { screen: "homepage", pop: true } });
