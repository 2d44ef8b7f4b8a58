import type { ScrollView, View } from "react-native";

/** The distance between what is shown and the lower edge of the scroll view, in points. */
const AIR = 16;

/** Scrolls just far enough that a part of the page, such as a field, isn't hidden below the scroll view's lower edge. */
export function reveal(page: ScrollView | null, part: Pick<View, "measureInWindow" | "measureLayout"> | null): void {
  const frame = page?.getNativeScrollRef();
  if (!frame || !part) return;
  part.measureInWindow((_x, top, _width, height) =>
    frame.measureInWindow((_frameX, frameTop, _frameWidth, room) => {
      if (top + height + AIR <= frameTop + room) return;
      const scroll = (_left: number, y: number) => page?.scrollTo({ y: y + height + AIR - room });
      part.measureLayout(frame, scroll, () => {});
    }),
  );
}
