import { createContext, useContext, useEffect } from "react";

/** Whether a round button lies over the page. The page's lists then end with room for it. */
export const RoundButton = createContext<[isThere: boolean, setThere: (isThere: boolean) => void]>([false, () => {}]);

/** Called by the button while it is there. */
export function useRoomBelow(): void {
  const [, setThere] = useContext(RoundButton);
  useEffect(() => {
    setThere(true);
    return () => setThere(false);
  }, [setThere]);
}
