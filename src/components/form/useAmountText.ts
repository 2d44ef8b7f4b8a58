import { useLayoutEffect, useRef, useState } from "react";
import type { TextInputProps } from "react-native";
import { withDot } from "../../helpers/money";
import { cursorIn, typedAmount } from "../../helpers/typed";
import { cursorAfter, selected } from "./cursor";

interface AmountText {
  value?: string | number | null;
  onChange?: (digits: string) => void;
  onFocus?: TextInputProps["onFocus"];
  onBlur?: TextInputProps["onBlur"];
}

/** For a field in which an amount is typed. It shows dots between the thousands; the caller gets the digits alone. */
export function useAmountText({ value, onChange, onFocus, onBlur }: AmountText) {
  const [typed, setTyped] = useState<ReturnType<typeof typedAmount> & { composed?: string }>();
  // Typed decimals stay visible until the user leaves the field, unless the caller has changed the amount.
  const current = typed && withDot(typed.digits) === withDot(value) ? typed : undefined;
  // A text that the keyboard is still composing stays as it is, without dots.
  const shown = current?.composed ?? withDot(value) + (current?.decimals ?? "");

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
      // An empty field shows 0. The first digit replaces this 0, also if the user types the digit before it.
      const isFirst = shown === "0" && edit?.rest === "0" && !edit.composing;
      if (isFirst) edit.rest = "";
      const amount = typedAmount(isFirst ? text.slice(0, -1) : text, shown);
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
