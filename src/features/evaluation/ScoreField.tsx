import { RNTextInput, type RNTextInputProps } from "../../components/form/RNTextInput";

interface ScoreFieldProps extends Pick<RNTextInputProps, "title" | "placeholder" | "editable" | "containerStyle"> {
  /** Nothing where there is no score. */
  value?: number;
  onChange: (value?: number) => void;
  max?: number;
}

/** A number between 0 and the most that can be reached. Whatever else is typed leaves it as it was. */
export function ScoreField({ value, onChange, max = 100, ...field }: ScoreFieldProps) {
  const take = (text: string) => {
    if (!text) onChange(undefined);
    else if (text.trim() && Number(text) >= 0 && Number(text) <= max) onChange(Number(text));
  };
  return (
    <RNTextInput
      {...field}
      value={value ?? ""}
      onChangeText={take}
      maxLength={String(max).length}
      showMaxLengthIndicator={false}
      keyboardType="numeric"
    />
  );
}
