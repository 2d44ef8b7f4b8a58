import type { StyleProp, ViewStyle } from "react-native";
import theme, { Text } from "../../core/theme";
import { ONE_LINE } from "../look/oneLine";
import { Tap } from "../look/Tap";

interface TapFieldProps {
  /** Read out before the value. */
  label?: string;
  value?: string;
  placeholder?: string;
  onPress: () => void;
  disabled?: boolean;
  /** Of the value, and of the placeholder. */
  colors?: [string, string];
  style?: StyleProp<ViewStyle>;
}

/** A field that opens something instead of being typed into. */
export function TapField({
  label,
  value,
  placeholder,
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
      <Text variant="body_2" numberOfLines={ONE_LINE} style={{ color: colors[value ? 0 : 1] }}>
        {shown}
      </Text>
    </Tap>
  );
}
