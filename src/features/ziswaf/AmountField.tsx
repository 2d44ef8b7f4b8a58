import type { ComponentProps } from "react";
import { RNTextInput } from "../../components/form/RNTextInput";

interface AmountFieldProps
  extends Pick<
    ComponentProps<typeof RNTextInput>,
    "label" | "prefix" | "style" | "accessibilityLabel" | "containerStyle"
  > {
  value: number;
  onChange: (value: number) => void;
  /** A text of so many digits is no longer taken. */
  limit?: number;
}

/** A whole number; an empty field is a 0. */
export const AmountField = ({ value, onChange, limit = 20, ...field }: AmountFieldProps) => (
  <RNTextInput
    {...field}
    titleStyle={{ textTransform: "none" }}
    number
    dotted
    value={value}
    onChangeText={(digits) => digits.length < limit && onChange(Number(digits))}
  />
);
