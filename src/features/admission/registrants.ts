import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { addSlice } from "../../core/store";

/** An admission candidate; the slice keeps the records whole and reads no field of them. */
export type Registrant = Record<string, unknown>;

const initialState = { student: [] as Registrant[], registered: false };

/** The admission candidates that were added on this phone. */
const ppdb = createSlice({
  name: "ppdb",
  initialState,
  reducers: {
    setRegistered: (state, { payload }: PayloadAction<boolean>) => {
      state.registered = payload;
    },
    setStudent: (state, { payload }: PayloadAction<Registrant[]>) => {
      state.student = payload;
    },
    setStudentDetails: (state, { payload }: PayloadAction<{ index: number; data: Registrant }>) => {
      if (payload.index in state.student) state.student[payload.index] = payload.data;
    },
    addStudent: (state, { payload }: PayloadAction<Registrant>) => {
      state.student.push(payload);
    },
    editStudent: (state, { payload }: PayloadAction<{ index: number; data: Registrant }>) => {
      if (payload.index in state.student) Object.assign(state.student[payload.index] as Registrant, payload.data);
    },
    reset: () => initialState,
  },
});

export const { setRegistered, setStudent, setStudentDetails, addStudent, editStudent, reset } = ppdb.actions;
addSlice(ppdb);
