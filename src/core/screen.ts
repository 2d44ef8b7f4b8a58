import { Dimensions, PixelRatio, Platform, useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** The application fills a window up to this width and stands as a column in the middle of a wider one. */
export const COLUMN_WIDTH = 480;

/**
 * The size of the column in which the application stands, and the room to its left. Both change with the window, for
 * example when the phone is turned. Where flex or a percentage is enough, use that instead.
 */
export function useColumn() {
  const { width: window, height } = useWindowDimensions();
  const width = Math.min(window, COLUMN_WIDTH);
  return { width, height, left: (window - width) / 2 };
}

export const DEVICE_FONT_SCALE = PixelRatio.getFontScale();
/** How many times larger than usual the phone shows texts, by the user's setting; 1 if it shows them smaller. */
export const TEXT_GROWTH = Math.max(1, DEVICE_FONT_SCALE);
export const DEVICE_SCALE = PixelRatio.get();

const screen = Dimensions.get("screen");
/** Whether this is an iPhone with a notch: its screen is more than twice as long as it is wide. */
const notched =
  Platform.OS === "ios" && Math.max(screen.width, screen.height) / Math.min(screen.width, screen.height) > 2;
export const BOTTOM_TAB_HEIGHT = notched ? 90 : 64;

/**
 * The height of the tab bar, with the phone's lower edge, which its buttons have to keep clear of.
 * `BOTTOM_TAB_HEIGHT` already has room for the edge of an iPhone with a notch.
 */
export const useTabBarRoom = () => Math.max(BOTTOM_TAB_HEIGHT, 64 + useSafeAreaInsets().bottom);
