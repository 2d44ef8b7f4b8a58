import { useState } from "react";
import { RNTextInput, type RNTextInputProps } from "../../components/form/RNTextInput";
import { typedDecimal } from "../../helpers/typed";

interface ScoreFieldProps extends Pick<RNTextInputProps, "title" | "placeholder" | "editable" | "containerStyle"> {
  value?: number;
  onChange: (value?: number) => void;
  max?: number;
}

/** How long the text in a score's field may be. A stored score can be longer than a typed one, and Android would cut it. */
export const scoreLength = (stored?: number | string | null, max = 100) =>
  Math.max(String(max).length, String(stored ?? "").length);

/** A field for a score from 0 to `max`. If the user types anything else, the field stays as it was. */
export function ScoreField({ value, onChange, max = 100, ...field }: ScoreFieldProps) {
  const [typed, setTyped] = useState("");
  const take = (text: string) => {
    const score = typedDecimal(text);
    if (score === undefined || Number(score) > max) return;
    setTyped(text);
    onChange(score ? Number(score) : undefined);
  };
  // The typed text shows as long as it means the same number as `value`: "7," has to stay, or nobody could type "7,5".
  const isTyped = typed !== "" && Number(typedDecimal(typed)) === value;
  return (
    <RNTextInput
      {...field}
      value={isTyped ? typed : (value ?? "")}
      onChangeText={take}
      maxLength={scoreLength(value, max)}
      showMaxLengthIndicator={false}
      keyboardType="decimal-pad"
    />
  );
}
