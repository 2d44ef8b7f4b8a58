import { createSlice } from "@reduxjs/toolkit";
import type { Mode } from "../endpoints";
import { clearUser } from "./main";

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
  // The build's own institution comes back with the end of a session; nobody signs in to it on the demo server.
  extraReducers: (builder) =>
    builder.addCase(clearUser, (state) => {
      state.mode = "prod";
    }),
});

export const { setProd, setDev } = api.actions;
export default api.reducer;
