import { useState } from "react";
import { RNTextInput, type RNTextInputProps } from "../../components/form/RNTextInput";
import { typedDecimal } from "../../helpers/typed";

interface ScoreFieldProps extends Pick<RNTextInputProps, "title" | "placeholder" | "editable" | "containerStyle"> {
  /** Nothing where there is no score. */
  value?: number;
  onChange: (value?: number) => void;
  max?: number;
}

/** A number between 0 and the most that can be reached. Whatever else is typed leaves it as it was. */
export function ScoreField({ value, onChange, max = 100, ...field }: ScoreFieldProps) {
  const [typed, setTyped] = useState("");
  const take = (text: string) => {
    const score = typedDecimal(text);
    if (score === undefined || Number(score) > max) return;
    setTyped(text);
    onChange(score ? Number(score) : undefined);
  };
  // "7," is a 7 on its way to 7,5.
  const own = typed !== "" && Number(typedDecimal(typed)) === value;
  return (
    <RNTextInput
      {...field}
      value={own ? typed : (value ?? "")}
      onChangeText={take}
      maxLength={String(max).length}
      showMaxLengthIndicator={false}
      keyboardType="decimal-pad"
    />
  );
}
