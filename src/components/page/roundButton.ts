import { createContext, useContext, useEffect } from "react";

type Place = [isThere: boolean, setThere: (isThere: boolean) => void];

/** What opens over a page lies over its round button, too. */
export const noRoundButton: Place = [false, () => {}];

/** Whether a round button lies over the page. */
export const RoundButton = createContext(noRoundButton);

/** Called by the button while it is there. */
export function useRoundButton(): void {
  const [, setThere] = useContext(RoundButton);
  useEffect(() => {
    setThere(true);
    return () => setThere(false);
  }, [setThere]);
}

// In browsers a style sheet's padding would lose against the caller's.
const room = { paddingBottom: 140 };

/** What a page and its lists end with, so that their last row can be scrolled clear of the button. */
export const useRoomBelow = () => useContext(RoundButton)[0] && room;
