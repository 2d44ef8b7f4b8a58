import { createSlice } from "@reduxjs/toolkit";

/** Islamic content kept on the phone; the Islamic feature fills it. The institution is `pesantren` of `main`. */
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

export default pesantren.reducer;
