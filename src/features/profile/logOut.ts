import { forgetPictures } from "../../components/look/Picture";
import { forgetOthersDrafts } from "../../core/drafts";
import { signOut } from "../../core/request";
import { leaveFCM, setFilter, setFitur } from "../../core/slices/main";
import { store } from "../../core/store";

/** Signs the user out, and removes everything about them from the phone. */
export function logOut(): void {
  // These are emptied before `signOut`, which otherwise notes whose they were.
  store.dispatch(setFilter(undefined));
  store.dispatch(setFitur([]));
  store.dispatch(leaveFCM());
  signOut();
  forgetOthersDrafts();
  forgetPictures();
}
