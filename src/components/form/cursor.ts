import type { TextInput, TextInputChangeEvent, TextInputProps } from "react-native";

interface Edit {
  /** What of the text stands behind the cursor. */
  behind: string;
  moveTo: (place: number) => void;
  /** Until the keyboard has finished what it writes. It would write all of that again into a text that has changed. */
  composing?: Promise<void>;
}

/** For a field whose text is replaced by what is typed after a tap. */
export const selected: Pick<TextInputProps, "selectTextOnFocus" | "onFocus"> = { selectTextOnFocus: true };

/** For a field that doesn't take every key. Phones leave the cursor where it was. */
export const steady: Pick<TextInputProps, "onChange"> = {};

/** The cursor of a field that was just typed into. */
export function cursorAfter({ target, nativeEvent }: TextInputChangeEvent): Edit {
  // The types know neither.
  const { text, selection } = nativeEvent as typeof nativeEvent & { selection?: { end: number } };
  const field = target as unknown as TextInput;
  return { behind: text.slice(selection?.end ?? text.length), moveTo: (place) => field.setSelection(place, place) };
}
