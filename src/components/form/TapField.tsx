import type { StyleProp, ViewStyle } from "react-native";
import theme, { Text } from "../../core/theme";
import { ONE_LINE } from "../look/oneLine";
import { Tap } from "../look/Tap";

interface TapFieldProps {
  /** Screen readers read it before the value. */
  label?: string;
  value?: string;
  placeholder?: string;
  onPress: () => void;
  disabled?: boolean;
  /** How many lines the text may have. */
  lines?: number;
  /** The colour of the value, and that of the placeholder. */
  colors?: [string, string];
  style?: StyleProp<ViewStyle>;
}

/** A field that opens something instead of being typed into. */
export function TapField({
  label,
  value,
  placeholder,
  lines = ONE_LINE,
  colors = ["#333", theme.colors.greyDark],
  ...props
}: TapFieldProps) {
  const shown = value || placeholder;
  return (
    <Tap
      onPress={props.onPress}
      disabled={props.disabled}
      label={label && shown && label !== shown ? `${label}, ${shown}` : (shown ?? label)}
      style={[{ justifyContent: "center" }, props.style]}
    >
      <Text variant="body_2" numberOfLines={lines} style={{ color: colors[value ? 0 : 1] }}>
        {/* If a date doesn't fit in one line, its year goes into the next one. */}
        {shown?.replace(/\/(?=\d{4})/, "/\u200B")}
      </Text>
    </Tap>
  );
}
