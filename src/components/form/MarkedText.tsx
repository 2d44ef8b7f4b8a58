import type { BoundField } from "./RecordForm";
import { RNTextInput, type RNTextInputProps } from "./RNTextInput";
import { useFormField } from "./useFormField";

interface MarkedTextProps extends BoundField, Pick<RNTextInputProps, "placeholder" | "number"> {
  /** Without a message it says nothing when it was left empty. */
  emptyMessage?: string;
  lines?: number;
}

/** A text that has to be there, with a star beside its label. */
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
