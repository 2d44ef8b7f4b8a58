import type { StyleProp, TextStyle } from "react-native";
import { Icons } from "./Icons";

interface IconButtonProps {
  /** A glyph of AntDesign. */
  icon: string;
  /** What it does, for screen readers. */
  label: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  onPress: () => void;
}

export const IconButton = ({ icon, size = 20, color = "#000", ...props }: IconButtonProps) => (
  <Icons.AntDesign name={icon} size={size} color={color} {...props} />
);
