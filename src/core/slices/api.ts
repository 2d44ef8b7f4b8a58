import { createSlice } from "@reduxjs/toolkit";
import type { Mode } from "../endpoints";
import { clearUser } from "./main";

/**
 * Whether the application uses the real services ("prod") or the demo server ("dev"). The services' addresses aren't
 * saved here: they come from the build's settings, so that an updated application never calls an old address.
 */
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
  // `clearUser` also brings the build's own institution back, whose users aren't on the demo server.
  extraReducers: (builder) =>
    builder.addCase(clearUser, (state) => {
      state.mode = "prod";
    }),
});

export const { setProd, setDev } = api.actions;
export default api.reducer;
