import { createSlice } from "@reduxjs/toolkit";
import { addSlice } from "../../core/store";

/** Islamic content kept on the phone. The institution is `pesantren` of `main`. */
const pesantren = createSlice({
  name: "pesantren",
  initialState: {
    calendar: [] as unknown[],
    menuList: [] as unknown[],
    location: {},
    quranList: [] as unknown[],
    surahData: {},
    dhikrList: [] as unknown[],
    hadistList: [] as unknown[],
    hadistBook: [] as unknown[],
    hadistBookDetail: [] as unknown[],
    prayerList: [] as unknown[],
    prayerDetail: {},
    loading: false,
  },
  reducers: {},
});

export const contentState = addSlice(pesantren);
