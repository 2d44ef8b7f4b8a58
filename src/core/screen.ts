import { Dimensions, PixelRatio, Platform } from "react-native";

/** The window as it was at the start; screens size pictures and sheets by it. */
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get("window");
export const DEVICE_FONT_SCALE = PixelRatio.getFontScale();
/** How much larger than ordinary text is; never below 1. */
export const TEXT_GROWTH = Math.max(1, DEVICE_FONT_SCALE);
export const DEVICE_SCALE = PixelRatio.get();

/** An iPhone with a notch, by its window's proportions. */
const notched = Platform.OS === "ios" && SCREEN_HEIGHT / SCREEN_WIDTH > 2;
export const BOTTOM_TAB_HEIGHT = notched ? 90 : 64;
