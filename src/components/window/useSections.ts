import { useRef } from "react";
import type { ScrollView } from "react-native";

/** A scrolling page whose sections can be brought into view. */
export function useSections() {
  const scroll = useRef<ScrollView>(null);
  const tops = useRef<Record<string, number>>({});
  return {
    scroll,
    measure: (section: string, top: number) => {
      tops.current[section] = top;
    },
    /** With so much room above the section; without one, the page's start. */
    scrollTo: (section?: string, room = 0) => {
      const top = section ? (tops.current[section] ?? 0) : 0;
      scroll.current?.scrollTo({ y: Math.max(0, top - room), animated: true });
    },
  };
}
