import { type Ref, useImperativeHandle, useRef } from "react";
import { ScrollView as NativeScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { Fields } from "../form/Fields";
import { useRoomBelow } from "./roundButton";
import { useKeyboardRoom } from "./useKeyboardRoom";

interface Props extends ScrollViewProps {
  ref?: Ref<NativeScrollView | null>;
  /** For a form: true while the form is saved, so that the user can't change its fields. */
  saving?: boolean;
}

/** A scroll view that keeps the text field in use above the keyboard. Every form stands in one. */
export function ScrollView({ ref, style, contentContainerStyle, saving, onLayout, children, ...props }: Props) {
  const view = useRef<NativeScrollView>(null);
  useImperativeHandle<NativeScrollView | null, NativeScrollView | null>(ref, () => view.current);
  const { room, measure, ...native } = useKeyboardRoom(view);
  const roomBelow = useRoomBelow();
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
      {isForm ? (
        <Fields saving={saving} style={[styles.grow, contentContainerStyle]}>
          {children}
        </Fields>
      ) : (
        children
      )}
    </NativeScrollView>
  );
}

const styles = StyleSheet.create({ grow: { flexGrow: 1 } });
