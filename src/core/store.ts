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
  const [saved, session] = await Promise.all([readSlices(key), readSession(), loadDevice()]);
  store.dispatch(restored(overlay(store.getState(), withoutUnsafe(saved))));
  const { user } = store.getState().main;
  if (user && session) store.dispatch(setUser({ session }));
  else if (user) store.dispatch(clearUser());
  else if (session) await forgetSession();
}

/** What an older version may have saved and this one works out. */
const withoutUnsafe = (saved: Record<string, object>) => {
  const { headers: _, ...rest } = (saved.main ?? {}) as Partial<RootState["main"]>;
  return { ...saved, main: rest };
};

/** Restoring runs once, when the application starts; `ready` ends when the state may be shown. */
export const persistor = {
  ready: restore().then(() => {
    const save = saveLater(store.getState, (state) => storage.setItem(key, JSON.stringify(withoutSecrets(state))));
    let session = store.getState().main.user?.session;
    store.subscribe(() => {
      save();
      const now = store.getState().main.user?.session;
      if (now !== session) keepSession(now);
      session = now;
    });
  }),
};

export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
