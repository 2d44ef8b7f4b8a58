import { RNTextInput } from "../../../components/form/RNTextInput";

interface ReasonProps {
  value: string;
  onChange: (text: string) => void;
  placeholder: string;
}

/** A field for the reason why the user isn't at the place of their work. */
export const Reason = ({ value, onChange, placeholder }: ReasonProps) => (
  <RNTextInput
    label="Alasan Anda"
    titleVariant="subtitle_2"
    placeholder={placeholder}
    value={value}
    onChangeText={onChange}
    numberOfLines={2}
    containerStyle={{ marginBottom: undefined }}
  />
);
