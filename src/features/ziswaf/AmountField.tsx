import type { ComponentProps } from "react";
import { RNTextInput } from "../../components/form/RNTextInput";
import { withDot } from "../../helpers/money";
import { typedNumber } from "./typedNumber";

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

/** A whole number with dots between its thousands; an empty field is a 0. */
export const AmountField = ({ value, onChange, limit = 20, ...field }: AmountFieldProps) => (
  <RNTextInput
    {...field}
    titleStyle={{ textTransform: "none" }}
    number
    value={withDot(value)}
    onChangeText={(text) => {
      const typed = typedNumber(text, limit);
      if (typed !== undefined) onChange(typed);
    }}
  />
);
