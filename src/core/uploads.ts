import { NavigationRouteContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { sharedValue } from "./sharedValue";

/** The fields whose files are on their way, each with the key of its screen's route. */
const uploads = sharedValue<{ screen?: string }[]>([]);

const useScreen = () => useContext(NavigationRouteContext)?.key;

/**
 * For a field with a photo or a document. While the field is `busy` with taking or uploading a file, the `MainButton` of
 * its screen waits, since the form would be sent without the file.
 */
export function useUpload(busy: boolean): void {
  const screen = useScreen();
  useEffect(() => {
    if (!busy) return;
    const upload = { screen };
    uploads.set([...uploads.get(), upload]);
    // Also when the field closes: nobody needs its file any more.
    return () => uploads.set(uploads.get().filter((other) => other !== upload));
  }, [busy, screen]);
}

/** Whether a field of this screen is taking or uploading a file. */
export function useUploading(): boolean {
  const screen = useScreen();
  return uploads.use().some((upload) => upload.screen === screen);
}
