import { createContext, useContext, useEffect, useState } from "react";
import { askToLeave } from "../../core/askToLeave";
import { useUploading } from "../../core/uploads";
import { isSameValue } from "../../helpers/merge";

/** With this function a form tells the window around it whether it has unsaved changes. */
export const Unsaved = createContext<(isChanged: boolean) => void>(() => {});

/**
 * For a form in a window, with all that the user can type or choose there, or with the form's `isDirty`. Once any of
 * these `values` differ from those with which the form opened, and while a file is being uploaded, a tap beside the
 * window, which is easily made by mistake, doesn't close the window, and the phone's back button asks first.
 */
export function useUnsaved(values: unknown): void {
  const tell = useContext(Unsaved);
  const [first] = useState(() => values);
  const isChanged = useUploading() || !isSameValue(values, first);
  useEffect(() => {
    tell(isChanged);
    return () => tell(false);
  }, [tell, isChanged]);
}

/** For the window around a form. `leave` closes the window, but asks first if the form has unsaved changes. */
export function useWayOut(close?: () => void) {
  const [hasChanges, setHasChanges] = useState(false);
  const ask = () => askToLeave("Lanjut Mengisi", () => close?.(), { dismissable: true, withWindow: true });
  return { hasChanges, setHasChanges, leave: hasChanges ? ask : close };
}
