import { createContext, useContext, useEffect } from "react";

/** With this function a form tells the sheet around it whether it has unsaved changes. */
export const Unsaved = createContext<(isChanged: boolean) => void>(() => {});

/** While a sheet has unsaved changes, a tap beside it, which is easily made by mistake, doesn't close it. */
export function useUnsaved(isChanged: boolean): void {
  const tell = useContext(Unsaved);
  useEffect(() => {
    tell(isChanged);
    return () => tell(false);
  }, [tell, isChanged]);
}
