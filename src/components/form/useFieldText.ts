import { useState } from "react";
import { withDot } from "../../helpers/money";
import { typedAmount } from "../../helpers/typed";

interface FieldText {
  value?: string | number | null;
  onChange?: (text: string) => void;
  /** Shows an amount with thousands dots; the caller holds the digits. */
  dotted?: boolean;
  noSpaces?: boolean;
  /** Hidden until the eye is pressed. */
  secure?: boolean;
}

/** What a text field shows of its caller's value, and what its caller gets of an edit. */
export function useFieldText({ value, onChange, dotted, noSpaces, secure }: FieldText) {
  const [hidden, setHidden] = useState(!!secure);
  const clean = (text: string) => (dotted ? typedAmount(text) : noSpaces ? text.replace(/\s/g, "") : text);
  return {
    input: {
      value: dotted ? withDot(value) : value?.toString(),
      onChangeText: (text: string) => onChange?.(clean(text)),
      secureTextEntry: hidden,
      // Neither the keyboard nor a spelling service learns a secret, also while it is shown.
      ...(secure && { autoCorrect: false, spellCheck: false }),
    },
    eye: secure ? { hidden, onPress: () => setHidden(!hidden) } : undefined,
  };
}
