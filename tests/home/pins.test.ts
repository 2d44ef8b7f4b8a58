import { clearUser, setFilter, setFitur, setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";

const left = () => {
  const { fitur, filter, kept_for } = store.getState().main;
  return { fitur, filter, kept_for };
};

it("keeps the chosen menu and the scores' filter after an expired session, but not for another user", () => {
  const kept = { fitur: ["Nilai"], filter: { class: 7 } };
  store.dispatch(setUser({ id: 1 }));
  store.dispatch(setFitur(kept.fitur));
  store.dispatch(setFilter(kept.filter));
  store.dispatch(clearUser());
  store.dispatch(setUser({ id: 1 }));
  expect(left()).toEqual(kept);

  store.dispatch(clearUser());
  store.dispatch(setUser({ id: 2 }));
  expect(left()).toEqual({ fitur: [] });
});

it("remembers nobody once the user has signed out", () => {
  store.dispatch(setUser({ id: 3 }));
  store.dispatch(setFitur(["Nilai"]));
  store.dispatch(setFitur([]));
  store.dispatch(clearUser());
  expect(left()).toEqual({ fitur: [] });
});
