import { useState } from "react";
import type { TextInputProps } from "react-native";
import { plainNumber } from "../../helpers/typed";

interface NumberText {
  value?: string | number | null;
  onChange?: (number: string) => void;
  onBlur?: TextInputProps["onBlur"];
  maxLength?: number;
}

/** How a number is typed or pasted: perhaps in groups, while the caller holds its digits alone. */
export function useNumberText({ value, onChange, onBlur, maxLength = Number.POSITIVE_INFINITY }: NumberText) {
  const [typed, setTyped] = useState("");
  const held = value?.toString();
  return {
    // The groups stay until the field is left: a text that changes while it is typed would move the cursor.
    value: plainNumber(typed) === held ? typed : held,
    onChangeText: (text) => {
      const number = plainNumber(text);
      // Cut to its length, a number would be another one.
      if (number.length > Math.max(maxLength, plainNumber(held ?? "").length)) return;
      setTyped(text);
      onChange?.(number);
    },
    onBlur: (event) => {
      setTyped("");
      onBlur?.(event);
    },
  } satisfies TextInputProps;
}
