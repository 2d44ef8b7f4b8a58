import { type Action, configureStore, type Reducer, type Slice } from "@reduxjs/toolkit";
import { useDispatch, useSelector } from "react-redux";
import { loadDevice } from "../device/info";
import { storage } from "../device/storage";
import { vault } from "../device/vault";
import { BRANCH_APP_DATA } from "./branchConfig";
import { overlay, readSlices, saveLater } from "./persistence";
import { forgetSession, keepSession, readSession } from "./session";
import api from "./slices/api";
import main, { clearUser, renewedBranch, setUser } from "./slices/main";

/** What every screen may read; features add slices of their own. */
export type RootState = { main: ReturnType<typeof main>; api: ReturnType<typeof api> };

const slices: Record<string, Reducer> = { main, api };

const restored = (state: object) => ({ type: "restored" as const, state });
type Restored = ReturnType<typeof restored>;

/**
 * The state may hold slices that the phone has saved for features whose code hasn't loaded yet. They stay as they are
 * until the user signs out. Then they are dropped, since only the feature's code knows which part is the user's.
 * "auth/logout" takes every slice back to its start.
 */
const reducer = (state: object = {}, action: Action | Restored): RootState => {
  if (action.type === "restored") return (action as Restored).state as RootState;
  const before: Record<string, unknown> = action.type === "auth/logout" ? {} : { ...state };
  const after = Object.entries(slices).map(([name, reduce]) => [name, reduce(before[name], action)]);
  return { ...(!clearUser.match(action) && before), ...Object.fromEntries(after) };
};

export const store = configureStore({
  reducer,
  // During development these checks would look through the whole state at each action, which is slow on a cheap phone.
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
});

/** Adds a feature's slice when the feature's code loads, filled with what was saved of it. Gives its selector. */
export function addSlice<State extends object>({ name, reducer, getInitialState }: Slice<State>) {
  slices[name] = reducer;
  const state = store.getState();
  store.dispatch(restored({ ...state, ...overlay({ [name]: getInitialState() }, state) }));
  return (state: RootState) => (state as Record<string, object>)[name] as State;
}

const key = `${BRANCH_APP_DATA.app_name}_storage`;

/** The state without its secrets: the session's token, and the headers, which also hold that token. */
const withoutSecrets = ({ main: { headers: _, user, ...rest }, ...others }: RootState) => {
  const { session: __, ...kept } = user ?? {};
  return { ...others, main: { ...rest, user: user && kept } };
};

/**
 * A browser keeps the whole state only until the tab is closed, and longer only what also stays when a user signs out.
 * So the next person at that browser finds nothing of this user.
 */
async function save(state: RootState): Promise<void> {
  const text = JSON.stringify(withoutSecrets(state));
  if (!vault.ofTab) return storage.setItem(key, text);
  const signedOut = state.main.user ? reducer(state, clearUser()) : state;
  await Promise.all([storage.setItem(key, JSON.stringify(withoutSecrets(signedOut))), vault.set(key, text)]);
}

/** Brings the saved state back. If either the user or their session's token is missing, the other is dropped, too. */
async function restore(): Promise<void> {
  const device = loadDevice().catch((error) => console.warn("[device]", error));
  const [saved, { token, owner }] = await Promise.all([readSlices(key), readSession(), device]);
  const settled = renewed(saved);
  store.dispatch(restored({ ...settled, ...overlay(store.getState(), settled) }));
  const { user } = store.getState().main;
  const signedIn = !!user?.id && !!token && owner === `${user.id}`;
  if (signedIn) store.dispatch(setUser({ session: token }));
  else {
    if (user) store.dispatch(clearUser());
    if (token) await forgetSession();
  }
}

/**
 * Leaves out headers that an earlier version may have saved: they are worked out anew at each start. The institution's
 * record gets what this version's settings say.
 */
const renewed = (saved: Record<string, object>) => {
  const { headers: _, pesantren, ...main } = (saved.main ?? {}) as Partial<RootState["main"]>;
  return { ...saved, main: { ...main, pesantren: pesantren && renewedBranch(pesantren) } };
};

const sessionNow = () => store.getState().main.headers["X-Device-Session"] ?? "";

/** `ready` resolves when the saved state is back, and may be shown. */
export const persistor = {
  ready: restore().then(() => {
    const saveSoon = saveLater(store.getState, save);
    let session = sessionNow();
    store.subscribe(() => {
      saveSoon();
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
