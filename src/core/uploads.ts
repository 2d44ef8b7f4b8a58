import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import { navigationRef } from "./navigation";
import { sharedValue } from "./sharedValue";

/** The files that are on their way. `screen` is the key of the route on which the user has chosen the file. */
const uploads = sharedValue<{ screen?: string }[]>([]);

/**
 * Runs a task that uploads a file which the user chooses on the open screen. Meanwhile the screen's `MainButton` waits,
 * since the form would be sent without the file.
 */
export async function whileUploading<Result>(task: () => Promise<Result>): Promise<Result> {
  const upload = { screen: navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined };
  uploads.set([...uploads.get(), upload]);
  return task().finally(() => uploads.set(uploads.get().filter((other) => other !== upload)));
}

/** Whether a file that the user has chosen on this screen is still on its way. */
export function useUploading(): boolean {
  const key = useContext(NavigationRouteContext)?.key;
  return uploads.use().some(({ screen }) => screen === key);
}
