import type { View } from "react-native";

/** Phones read a window's content when it opens; only a browser's screen reader asks for its name. */
export const nameDialog: (content: View | null, own?: string) => void = () => {};
