import { createSlice } from "@reduxjs/toolkit";
import type { Mode } from "../endpoints";

/** Only the mode is kept: the addresses follow from it and the build's settings, so no update ever calls an old host. */
const api = createSlice({
  name: "api",
  initialState: { mode: "prod" as Mode },
  reducers: {
    setProd: (state) => {
      state.mode = "prod";
    },
    setDev: (state) => {
      state.mode = "dev";
    },
  },
});

export const { setProd, setDev } = api.actions;
export default api.reducer;
