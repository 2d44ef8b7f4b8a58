import { navigate } from "../../core/navigation";
import { setUser } from "../../core/slices/main";
import { store } from "../../core/store";
import type { SignedIn } from "./requests";

/** From here on the user is signed in on this phone. */
export const enter = ({ user, session }: SignedIn): void => {
  store.dispatch(setUser({ ...user, session: session.session, session_expired: session.expired_on }));
};

export const goHome = () => navigate("main", { screen: "home" });
/** Tells the services which phone to send messages to. */
export const pushToken = () => store.getState().main.fcm;
