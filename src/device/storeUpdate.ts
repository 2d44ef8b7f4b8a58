import { Platform } from "react-native";

// Loaded when asked for, since a development client may lack the native part.
const library = () => import("expo-in-app-updates");

export type StoreUpdateStatus = "updateDownloaded" | "updateCompleted" | "updateCancelled";
const statuses: StoreUpdateStatus[] = ["updateDownloaded", "updateCompleted", "updateCancelled"];

let listening = false;

/** A newer version in the store. Android downloads it while the application is used; iOS opens the store's page. */
export const storeUpdate = {
  isAvailable: async () => {
    const { updateAvailable, updateInProgress } = await (await library()).checkForUpdate();
    return updateAvailable && !updateInProgress;
  },
  /** Resolves to whether the update has started. */
  start: async (tell: (status: StoreUpdateStatus) => void): Promise<boolean> => {
    const { addUpdateListener, startUpdate } = await library();
    if (Platform.OS === "android" && !listening) {
      listening = true;
      for (const status of statuses) addUpdateListener(status, () => tell(status));
    }
    return startUpdate(false);
  },
};
