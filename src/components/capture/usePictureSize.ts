import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColumn } from "../../core/screen";

/** The size of the camera's picture: three to four, and as wide as the column if the shutter has enough room below. */
export function usePictureSize() {
  const column = useColumn();
  const { top, bottom } = useSafeAreaInsets();
  const width = Math.min(column.width, (column.height - top - bottom - 140) * 0.75);
  return { width, height: width * (4 / 3) };
}
