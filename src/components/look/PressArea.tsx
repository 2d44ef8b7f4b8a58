import { type ComponentProps, createContext, type ReactNode, useContext } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Tap } from "./Tap";

type Press = Omit<ComponentProps<typeof Tap>, "children" | "dim" | "style">;
const Area = createContext<Press | undefined>(undefined);

/**
 * Something to press with buttons of its own on it. Inside a button a screen reader would lose them: it finds them beside
 * the area's `PressName`, which does what the area does.
 */
export function PressArea({ children, dim, style, ...press }: ComponentProps<typeof Tap>) {
  const { onPress, disabled } = press;
  return (
    <Tap accessible={false} tabIndex={-1} accessibilityRole="none" {...{ onPress, disabled, dim, style }}>
      <Area.Provider value={press}>{children}</Area.Provider>
    </Tap>
  );
}

/** What names a `PressArea`; anywhere else it is nothing but its content. */
export function PressName({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const press = useContext(Area);
  if (!press) return <View style={style}>{children}</View>;
  return (
    <Tap dim={1} {...press} style={style}>
      {children}
    </Tap>
  );
}
