import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";

/** The device's protected storage. */
export const vault = {
  get: getItemAsync,
  set: setItemAsync,
  remove: deleteItemAsync,
  /** Whether it lasts only as long as a browser's tab, and has room for more than secrets. */
  ofTab: false,
};
