import type { ScrollView } from "react-native";

/** Goes back to the beginning of a page. */
export const toTop = (page: ScrollView | null): void => page?.scrollTo({ y: 0 });
