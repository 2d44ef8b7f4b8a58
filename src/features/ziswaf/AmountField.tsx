import type { ComponentProps } from "react";
import { RNTextInput } from "../../components/form/RNTextInput";

interface AmountFieldProps
  extends Pick<
    ComponentProps<typeof RNTextInput>,
    "label" | "prefix" | "style" | "accessibilityLabel" | "containerStyle"
  > {
  value: number;
  onChange: (value: number) => void;
  /** The field only takes texts with fewer digits than this. */
  limit?: number;
}

/** A field for a whole number. While it is empty, the value is 0. */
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
