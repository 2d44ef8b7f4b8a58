import type { TextInput, TextInputChangeEvent, TextInputProps } from "react-native";

interface Edit {
  /** The text after the cursor. */
  rest: string;
  moveTo: (place: number) => void;
  /**
   * Ends when the keyboard has finished composing a word. If the text changed earlier, the word would be written twice.
   */
  composing?: Promise<void>;
}

/** For a field that selects its text when the user taps it, so that typing replaces the text. */
export const selected: Pick<TextInputProps, "selectTextOnFocus" | "onFocus"> = { selectTextOnFocus: true };

/** Keeps the cursor in its place when a field leaves out some of what is typed. Phones do so by themselves. */
export const steady: Pick<TextInputProps, "onChange"> = {};

/** The cursor of a field in which the user has just typed. */
export function cursorAfter({ target, nativeEvent }: TextInputChangeEvent): Edit {
  // The library's types know neither this selection nor that `target` is the field.
  const { text, selection } = nativeEvent as typeof nativeEvent & { selection?: { end: number } };
  const field = target as unknown as TextInput;
  return { rest: text.slice(selection?.end ?? text.length), moveTo: (place) => field.setSelection(place, place) };
}
