import type { BoundField } from "./RecordForm";
import { RNTextInput, type RNTextInputProps } from "./RNTextInput";
import { useFormField } from "./useFormField";

interface MarkedTextProps extends BoundField, Pick<RNTextInputProps, "placeholder" | "number"> {
  /** Shown when the user leaves the field empty. Without it there is no message. */
  emptyMessage?: string;
  lines?: number;
}

/** A required text field, with a star beside its label. */
export function MarkedText({ emptyMessage, lines, placeholder, number, ...field }: MarkedTextProps) {
  const { value, onChange, onBlur, ref, message } = useFormField(field, { required: true }, "");
  return (
    <RNTextInput
      ref={ref}
      title={{ label: field.label, type: "require" }}
      {...{ placeholder, number }}
      value={value ?? ""}
      onChangeText={onChange}
      onBlur={onBlur}
      touched={message}
      error={emptyMessage}
      {...(lines && { numberOfLines: lines, style: { height: 24 + 18 * lines } })}
    />
  );
}
