import { createContext, type Ref, useCallback, useImperativeHandle, useRef } from "react";
import { ScrollView as NativeScrollView, Platform, type ScrollViewProps, StyleSheet, type View } from "react-native";
import { Fields } from "../form/Fields";
import { reveal } from "./reveal";
import { useRoomBelow } from "./roundButton";
import { useKeyboardRoom } from "./useKeyboardRoom";

interface Props extends ScrollViewProps {
  ref?: Ref<NativeScrollView | null>;
  /** For a form: true while the form is saved, so that the user can't change its fields. */
  saving?: boolean;
}

/** With this function a part of a scroll view that has just opened, such as a list of choices, gets into sight. */
export const Reveal = createContext<(part: View | null) => void>(() => {});

/**
 * For a scroll view below a text field, such as a list with a search. On Android the view ends above the keyboard. An
 * iPhone closes the keyboard as soon as the user scrolls the view. If it made room in the view instead, React Native
 * would also scroll the view each time a number pad opens with a button over it.
 */
export const belowField = {
  automaticallyAdjustKeyboardInsets: false,
  keyboardDismissMode: Platform.OS === "ios" ? "on-drag" : "none",
} as const;

/** A scroll view that keeps the text field in use above the keyboard. Every form stands in one. */
export function ScrollView({ ref, style, contentContainerStyle, saving, onLayout, children, ...props }: Props) {
  const view = useRef<NativeScrollView>(null);
  useImperativeHandle<NativeScrollView | null, NativeScrollView | null>(ref, () => view.current);
  const { room, measure, ...native } = useKeyboardRoom(view);
  const roomBelow = useRoomBelow();
  const show = useCallback((part: View | null) => reveal(view.current, part), []);
  const isForm = saving !== undefined;
  return (
    <NativeScrollView
      keyboardShouldPersistTaps="handled"
      {...native}
      {...props}
      ref={view}
      contentContainerStyle={[isForm ? styles.grow : contentContainerStyle, !props.horizontal && roomBelow]}
      style={[style, room > 0 && { marginBottom: room }]}
      onLayout={(event) => {
        measure();
        onLayout?.(event);
      }}
    >
      <Reveal.Provider value={show}>
        {isForm ? (
          <Fields saving={saving} style={[styles.grow, contentContainerStyle]}>
            {children}
          </Fields>
        ) : (
          children
        )}
      </Reveal.Provider>
    </NativeScrollView>
  );
}

const styles = StyleSheet.create({ grow: { flexGrow: 1 } });
