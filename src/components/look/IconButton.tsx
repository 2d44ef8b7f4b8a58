import type { StyleProp, TextStyle } from "react-native";
import { type IconName, Icons } from "./Icons";

interface IconButtonProps {
  icon: IconName<"AntDesign">;
  /** What the button does, for screen readers. */
  label: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  /** See `Tap`. */
  repeats?: boolean;
  onPress: () => void;
}

export const IconButton = ({ icon, size = 20, color = "#000", ...props }: IconButtonProps) => (
  <Icons.AntDesign name={icon} size={size} color={color} {...props} />
);
