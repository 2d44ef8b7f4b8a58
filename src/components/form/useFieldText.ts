import { useState } from "react";
import type { TextInputProps } from "react-native";
import { useAmountText } from "./useAmountText";

interface FieldText {
  value?: string | number | null;
  onChange?: (text: string) => void;
  onFocus?: TextInputProps["onFocus"];
  onBlur?: TextInputProps["onBlur"];
  /** Shows an amount with thousands dots; the caller holds the digits. */
  dotted?: boolean;
  noSpaces?: boolean;
  /** Hidden until the eye is pressed. */
  secure?: boolean;
}

/** What a text field shows of its caller's value, and what its caller gets of an edit. */
export function useFieldText({ value, onChange, onFocus, onBlur, dotted, noSpaces, secure }: FieldText) {
  const [hidden, setHidden] = useState(!!secure);
  const amount = useAmountText({ value, onChange, onFocus, onBlur });
  const text = {
    value: value?.toString(),
    onChangeText: (typed: string) => onChange?.(noSpaces ? typed.replace(/\s/g, "") : typed),
    onFocus,
    onBlur,
  };
  return {
    input: {
      ...(dotted ? amount : text),
      secureTextEntry: hidden,
      // Neither the keyboard nor a spelling service learns a secret, also while it is shown.
      ...(secure && { autoCorrect: false, spellCheck: false }),
    },
    eye: secure ? { hidden, onPress: () => setHidden(!hidden) } : undefined,
  };
}
