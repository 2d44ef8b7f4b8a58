import { createContext, useContext, useEffect } from "react";

/** How a form tells the sheet around it. */
export const Held = createContext<(isChanged: boolean) => void>(() => {});

/** While something in a sheet isn't saved, a tap beside the sheet, easily made in a hurry, doesn't close it. */
export function useHeld(isChanged: boolean): void {
  const tell = useContext(Held);
  useEffect(() => {
    tell(isChanged);
    return () => tell(false);
  }, [tell, isChanged]);
}
