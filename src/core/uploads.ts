import { NavigationRouteContext } from "@react-navigation/native";
import { useContext, useRef, useState } from "react";
import { sharedValue } from "./sharedValue";

/** A file that is on its way, with the key of the route on which the user has chosen it. */
interface Upload {
  screen?: string;
}
const uploads = sharedValue<Upload[]>([]);

const useScreen = () => useContext(NavigationRouteContext)?.key;

/**
 * For a field with a photo or a document: whether it is busy with taking or uploading a file, and a function that says
 * so. Meanwhile the `MainButton` of its screen waits, since the form would be sent without the file.
 */
export function useUpload() {
  const [busy, showBusy] = useState(false);
  const screen = useScreen();
  const own = useRef<Upload>(undefined);
  const setBusy = (isBusy: boolean) => {
    const others = uploads.get().filter((upload) => upload !== own.current);
    own.current = { screen };
    uploads.set(isBusy ? [...others, own.current] : others);
    showBusy(isBusy);
  };
  return [busy, setBusy] as const;
}

/**
 * Whether a field of this screen is taking or uploading a file. What began before the caller was drawn doesn't count: it
 * belongs to another form, such as one in a sheet that the user has closed.
 */
export function useUploading(): boolean {
  const screen = useScreen();
  const [earlier] = useState(uploads.get);
  return uploads.use().some((upload) => upload.screen === screen && !earlier.includes(upload));
}
