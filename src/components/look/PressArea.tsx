import { type ComponentProps, createContext, type ReactNode, useContext } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Tap } from "./Tap";

type Press = Omit<ComponentProps<typeof Tap>, "children" | "dim" | "style">;
const Area = createContext<Press | undefined>(undefined);

/**
 * An area that the user can tap, with further buttons on it. Screen readers can't find buttons inside a button. So they
 * don't take the area for a button, but only its `PressName`, which does the same as the area.
 */
export function PressArea({ children, dim, style, ...press }: ComponentProps<typeof Tap>) {
  const { onPress, disabled } = press;
  return (
    <Tap accessible={false} tabIndex={-1} accessibilityRole="none" {...{ onPress, disabled, dim, style }}>
      <Area.Provider value={press}>{children}</Area.Provider>
    </Tap>
  );
}

/** The text that names a `PressArea`. Outside of such an area it only draws its content. */
export function PressName({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const press = useContext(Area);
  if (!press) return <View style={style}>{children}</View>;
  return (
    <Tap dim={1} {...press} style={style}>
      {children}
    </Tap>
  );
}
