import { useRef } from "react";
import type { ScrollView } from "react-native";

/** For a page that scrolls to one of its sections by itself, such as in a guided tour. */
export function useSections() {
  const scroll = useRef<ScrollView>(null);
  const tops = useRef<Record<string, number>>({});
  return {
    scroll,
    measure: (section: string, top: number) => {
      tops.current[section] = top;
    },
    /**
     * Scrolls to a section or, without a section, to the beginning of the page. `room` stays free above the section.
     */
    scrollTo: (section?: string, room = 0) => {
      const top = section ? (tops.current[section] ?? 0) : 0;
      scroll.current?.scrollTo({ y: Math.max(0, top - room), animated: true });
    },
  };
}
