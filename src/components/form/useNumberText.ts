import { useState } from "react";
import type { TextInputProps } from "react-native";
import { latinDigits, plainNumber } from "../../helpers/typed";

interface NumberText {
  value?: string | number | null;
  onChange?: (number: string) => void;
  onBlur?: TextInputProps["onBlur"];
  maxLength?: number;
  /** Only replaces Arabic digits: the caller also gets the blanks and signs. */
  asTyped?: boolean;
}

/** For a field in which a number is typed or pasted, perhaps in groups of digits. The caller gets the digits alone. */
export function useNumberText({ value, onChange, onBlur, maxLength = Infinity, asTyped }: NumberText) {
  const clean: typeof plainNumber = asTyped ? latinDigits : plainNumber;
  const [typed, setTyped] = useState("");
  const stored = value?.toString();
  return {
    // The groups stay until the user leaves the field. If they went while the user types, the cursor would jump.
    value: clean(typed) === stored ? typed : stored,
    onChangeText: (text) => {
      const most = Math.max(maxLength, clean(stored ?? "").length);
      const number = clean(text, most);
      // Refuses a number that is too long, and doesn't cut it, which would make another number of it.
      if (number.length > most) return;
      setTyped(text);
      onChange?.(number);
    },
    onBlur: (event) => {
      setTyped("");
      onBlur?.(event);
    },
  } satisfies TextInputProps;
}
