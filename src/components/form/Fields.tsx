import { type ReactNode, useEffect } from "react";
import { Keyboard, type StyleProp, View, type ViewStyle } from "react-native";

interface FieldsProps {
  /** From the tap on the form's button to the answer. */
  saving: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What a form's fields stand in. While they are saved they take nothing: it would go with the answer, and never be sent. */
export function Fields({ saving, style, children }: FieldsProps) {
  useEffect(() => {
    if (saving) Keyboard.dismiss();
  }, [saving]);
  // A browser's keyboard would reach them all the same.
  const inert = { inert: saving } as object;
  return (
    <View {...inert} pointerEvents={saving ? "none" : "auto"} style={style}>
      {children}
    </View>
  );
}
