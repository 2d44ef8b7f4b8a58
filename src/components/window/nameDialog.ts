import type { View } from "react-native";

/** Only browsers need the name of a window for screen readers. Phones read out its content when it opens. */
export const nameDialog: (content: View | null, label?: string) => void = () => {};
