import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";

/** The device's protected storage, for secrets. */
export const vault = {
  get: getItemAsync,
  set: setItemAsync,
  remove: deleteItemAsync,
  /** True in a browser, where this storage lasts until the tab is closed, and has room for more than secrets. */
  ofTab: false,
};
