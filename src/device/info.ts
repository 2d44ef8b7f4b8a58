import { applicationId, getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion } from "expo-application";
import * as Device from "expo-device";
import { Platform } from "react-native";

/** What the phone tells about itself. */
export const device = {
  id: Platform.OS === "android" ? getAndroidId() : "",
  platform: Platform.OS as "android" | "ios",
  brand: Device.brand ?? "",
  model: (Platform.OS === "ios" ? Device.modelId : Device.modelName) ?? "",
  name: Device.deviceName ?? "",
  applicationId: applicationId ?? "",
  version: nativeApplicationVersion ?? "",
};

/** Asks iOS for the phone's id. The application sends no request before it has the id. */
export async function loadDevice(): Promise<void> {
  if (Platform.OS === "ios") device.id = (await getIosIdForVendorAsync()) ?? "";
}
