import { useState } from "react";
import { RNTextInput, type RNTextInputProps } from "../../components/form/RNTextInput";
import { typedDecimal } from "../../helpers/typed";

interface ScoreFieldProps extends Pick<RNTextInputProps, "title" | "placeholder" | "editable" | "containerStyle"> {
  value?: number;
  onChange: (value?: number) => void;
  max?: number;
}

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
      maxLength={String(max).length}
      showMaxLengthIndicator={false}
      keyboardType="decimal-pad"
    />
  );
}
