import { forgetPictures } from "../../components/look/Picture";
import { forgetOthersDrafts } from "../../core/drafts";
import { signOut } from "../../core/request";
import { leaveFCM, setFilter, setFitur, setUnreadNotifications } from "../../core/slices/main";
import { store } from "../../core/store";

/** Ends the session on this phone, which keeps nothing of the user. */
export function logOut(): void {
  // Before the user goes, or the session remembers whose all this is.
  store.dispatch(setFilter(undefined));
  store.dispatch(setFitur([]));
  store.dispatch(leaveFCM());
  store.dispatch(setUnreadNotifications(0));
  signOut();
  forgetOthersDrafts();
  forgetPictures();
}
