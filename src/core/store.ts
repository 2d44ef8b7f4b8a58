import { type Action, combineReducers, configureStore } from "@reduxjs/toolkit";
import { useDispatch, useSelector } from "react-redux";
import { loadDevice } from "../device/info";
import { storage } from "../device/storage";
import { BRANCH_APP_DATA } from "./branchConfig";
import { overlay, readSlices, saveLater } from "./persistence";
import { forgetSession, keepSession, readSession } from "./session";
import api from "./slices/api";
import kopontren from "./slices/kopontren";
import main, { clearUser, setUser } from "./slices/main";
import pesantren from "./slices/pesantren";
import ppdb from "./slices/ppdb";

const slices = combineReducers({ main, pesantren, api, ppdb, kopontren });
export type RootState = ReturnType<typeof slices>;

const restored = (state: RootState) => ({ type: "restored" as const, state });
type Restored = ReturnType<typeof restored>;

const reducer = (state: RootState | undefined, action: Action | Restored): RootState => {
  if (action.type === "restored") return (action as Restored).state;
  return slices(action.type === "auth/logout" ? undefined : state, action);
};

export const store = configureStore({
  reducer,
  // The saved state may be large, and on a cheap phone checking it on every action is what a developer would notice.
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
});

const key = `${BRANCH_APP_DATA.app_name}_storage`;

/** All but the secrets: the session's token and the headers, which hold it too. */
export const withoutSecrets = ({ main: { headers: _, user, ...rest }, ...others }: RootState) => {
  const { session: __, ...kept } = user ?? {};
  return { ...others, main: { ...rest, user: user && kept } };
};

/** Brings the saved state back. A user and their session stand or fall together. */
async function restore(): Promise<void> {
  const device = loadDevice().catch((error) => console.warn("[device]", error));
  const [saved, { token, owner }] = await Promise.all([readSlices(key), readSession(), device]);
  store.dispatch(restored(overlay(store.getState(), withoutSettings(saved))));
  const { user } = store.getState().main;
  if (user?.id && token && owner === `${user.id}`) store.dispatch(setUser({ session: token }));
  else {
    if (user) store.dispatch(clearUser());
    if (token) await forgetSession();
  }
}

/** What follows from the build and the rest of the state is never taken from what another version has saved. */
const withoutSettings = (saved: Record<string, object>) => {
  const { headers: _, ...main } = (saved.main ?? {}) as Partial<RootState["main"]>;
  const { cp: __, ...kopontren } = (saved.kopontren ?? {}) as Partial<RootState["kopontren"]>;
  return { ...saved, main, kopontren };
};

const sessionNow = () => store.getState().main.headers["X-Device-Session"] ?? "";

/** Restoring runs once, when the application starts; `ready` ends when the state may be shown. */
export const persistor = {
  ready: restore().then(() => {
    const save = saveLater(store.getState, (state) => storage.setItem(key, JSON.stringify(withoutSecrets(state))));
    let session = sessionNow();
    store.subscribe(() => {
      save();
      const former = session;
      session = sessionNow();
      if (session === former) return;
      if (session) keepSession(session, `${store.getState().main.user?.id}`);
      else forgetSession();
    });
  }),
};

export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
