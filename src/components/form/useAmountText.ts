import { useLayoutEffect, useRef, useState } from "react";
import type { TextInputProps } from "react-native";
import { withDot } from "../../helpers/money";
import { cursorIn, digitsOf, typedAmount } from "../../helpers/typed";
import { cursorAfter, selected } from "./cursor";

/** True for a number with dots between the thousands. For other dots, a function that writes the number with them. */
export type Dots = boolean | ((digits: string | number) => string);

interface AmountText {
  value?: string | number | null;
  dotted?: Dots;
  onChange?: (digits: string) => void;
  onFocus?: TextInputProps["onFocus"];
  onBlur?: TextInputProps["onBlur"];
}

/** Reads a number that has no decimals. */
const wholeNumber = (text: string) => ({ digits: digitsOf(text), decimals: "" });

/** For a field that shows an amount, or another number, with dots. The caller gets the digits alone. */
export function useAmountText({ value, dotted, onChange, onFocus, onBlur }: AmountText) {
  const [read, write] = typeof dotted === "function" ? [wholeNumber, dotted] : [typedAmount, withDot];
  const stored = write(value ?? "");
  const [typed, setTyped] = useState<ReturnType<typeof typedAmount> & { composed?: string }>();
  // Typed decimals stay visible until the user leaves the field, unless the caller has changed the amount.
  const current = typed && write(typed.digits) === stored ? typed : undefined;
  // A text that the keyboard is still composing stays as it is, without dots.
  const shown = current?.composed ?? stored + (current?.decimals ?? "");

  /**
   * The text that the user has last typed, before the field has corrected its dots. Missing if that text had decimals:
   * otherwise they would count as digits if the user pasted the same text again.
   */
  const last = useRef<string>(undefined);
  // Puts the cursor back in its place when dots have come or gone.
  const cursor = useRef<ReturnType<typeof cursorAfter>>(undefined);
  useLayoutEffect(() => {
    if (current?.composed !== undefined) return;
    cursor.current?.moveTo(cursorIn(shown, cursor.current.rest));
    cursor.current = undefined;
  });

  return {
    value: shown,
    ...selected,
    onFocus: (event) => {
      selected.onFocus?.(event);
      onFocus?.(event);
    },
    onChange: (event) => {
      cursor.current = cursorAfter(event);
    },
    onChangeText: (text) => {
      const edit = cursor.current;
      // An empty amount shows 0. The first digit replaces this 0, also if the user types the digit before it.
      const isFirst = shown === write("") && edit?.rest === "0" && !edit.composing;
      if (isFirst) edit.rest = "";
      const amount = read(isFirst ? text.slice(0, -1) : text, shown, last.current);
      last.current = digitsOf(text) === amount.digits ? text : undefined;
      setTyped({ ...amount, composed: edit?.composing && text });
      edit?.composing?.then(() => setTyped((now) => now && { ...now, composed: undefined }));
      onChange?.(amount.digits);
    },
    onBlur: (event) => {
      setTyped(undefined);
      onBlur?.(event);
    },
  } satisfies TextInputProps;
}
