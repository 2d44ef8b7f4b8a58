import { Dimensions, PixelRatio, Platform, useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** The application fills a window up to this width and stands as a column in the middle of a wider one. */
export const COLUMN_WIDTH = 480;

/** The column's size, which follows the window, and the room to its left. Flex and percentages serve better wherever they can. */
export function useColumn() {
  const { width: window, height } = useWindowDimensions();
  const width = Math.min(window, COLUMN_WIDTH);
  return { width, height, left: (window - width) / 2 };
}

export const DEVICE_FONT_SCALE = PixelRatio.getFontScale();
/** How much larger than ordinary text is; never below 1. */
export const TEXT_GROWTH = Math.max(1, DEVICE_FONT_SCALE);
export const DEVICE_SCALE = PixelRatio.get();

const screen = Dimensions.get("screen");
/** An iPhone with a notch, by its proportions, however it is held. */
const notched =
  Platform.OS === "ios" && Math.max(screen.width, screen.height) / Math.min(screen.width, screen.height) > 2;
export const BOTTOM_TAB_HEIGHT = notched ? 90 : 64;

/** What the tab bar takes of the window. Its own height already has room for a notched phone's lower edge. */
export const useTabBarRoom = () => Math.max(BOTTOM_TAB_HEIGHT, 64 + useSafeAreaInsets().bottom);
