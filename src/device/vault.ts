import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";

/** The device's protected storage. */
export const vault = {
  get: getItemAsync,
  set: setItemAsync,
  remove: deleteItemAsync,
  /** Whether another tab may hold what is missing here. */
  ofTab: false,
};
