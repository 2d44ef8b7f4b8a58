import { createContext, useContext, useEffect } from "react";

type Place = [isThere: boolean, setThere: (isThere: boolean) => void];

/** For a window over a page, which the page's round button doesn't cover. */
export const noRoundButton: Place = [false, () => {}];

/** Whether a `FloatingButton` lies over the page. */
export const RoundButton = createContext(noRoundButton);

/** Tells the page that a round button lies over it, as long as the calling button is drawn. */
export function useRoundButton(): void {
  const [, setThere] = useContext(RoundButton);
  useEffect(() => {
    setThere(true);
    return () => setThere(false);
  }, [setThere]);
}

// A plain object: in browsers the caller's padding would win over one from a style sheet.
const room = { paddingBottom: 140 };

/** The padding at the end of a page or list, so that the user can scroll its last row out from under the button. */
export const useRoomBelow = () => useContext(RoundButton)[0] && room;
