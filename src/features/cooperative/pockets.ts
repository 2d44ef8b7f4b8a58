import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { clearUser, setUser } from "../../core/slices/main";
import { addSlice, store } from "../../core/store";

/** A pocket at the cooperative: savings for a purpose, such as a pilgrimage. Its name tells it from the others. */
export interface SavingPocket {
  name: string;
  code?: string;
  desc?: string;
  value: number;
}

type Amount = number | string;

export const defaultPockets = (): SavingPocket[] =>
  ["Umroh", "Pensiun"].map((name) => ({ name, code: "", desc: "", value: 0 }));

const initialState = {
  total_savings: 0,
  savings: defaultPockets(),
  /** The id of the user whose pockets these are. Empty for a visitor. */
  owner: "",
};

/** Begins anew for another user, who must not see the pockets that the last user has named. */
const handOver = (state: typeof initialState, owner = "") =>
  state.owner === owner ? state : { ...initialState, owner };

const kopontren = createSlice({
  name: "kopontren",
  initialState,
  reducers: {
    belongsTo: (state, { payload }: PayloadAction<string>) => handOver(state, payload),
    setSavings: (state, { payload }: PayloadAction<SavingPocket[] | undefined>) => {
      state.savings = payload?.length ? payload : defaultPockets();
    },
    addSaving: (state, { payload }: PayloadAction<SavingPocket>) => {
      state.savings.push(payload);
    },
    deleteSaving: (state, { payload }: PayloadAction<{ name: string; value: Amount }>) => {
      state.savings = state.savings.filter(({ name }) => name !== payload.name);
      state.total_savings -= Number(payload.value);
    },
    addValue: (state, { payload }: PayloadAction<{ name: string; value: Amount; code?: string }>) => {
      for (const pocket of state.savings)
        if (pocket.name === payload.name) {
          pocket.value = Number(pocket.value) + Number(payload.value);
          pocket.code = payload.code ?? "";
        }
      state.total_savings += Number(payload.value);
    },
    reduceValue: (state, { payload }: PayloadAction<{ name: string; value: Amount }>) => {
      for (const pocket of state.savings)
        if (pocket.name === payload.name) pocket.value = Number(pocket.value) - Number(payload.value);
      state.total_savings -= Number(payload.value);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(clearUser, (state) => handOver(state))
      .addCase(setUser, (state, { payload }) => (payload.id ? handOver(state, `${payload.id}`) : state)),
});

export const { setSavings, addSaving, deleteSaving, addValue, reduceValue } = kopontren.actions;
/** The pockets as this phone knows them. */
export const pocketState = addSlice(kopontren);

// The user may have changed while this part of the application wasn't loaded.
store.dispatch(kopontren.actions.belongsTo(`${store.getState().main.user?.id ?? ""}`));
