import { createContext, useContext } from "react";
import { useThere } from "./useThere";

/** The page that a component stands on. */
export interface Page {
  /** The page's title, as in its header. */
  title?: string;
  isShown: () => boolean;
}

export const PageContext = createContext<Page>({ isShown: () => true });

/**
 * Gives a function for a message that may come late. If the user is on another page by then, it puts this page's title
 * before the message.
 */
export function useWithTitle() {
  const { title, isShown } = useContext(PageContext);
  const there = useThere();
  return (text: string) => (title && !(there.current && isShown()) ? `${title}: ${text}` : text);
}
