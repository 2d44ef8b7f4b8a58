import { type Ref, useImperativeHandle, useRef } from "react";
import { ScrollView as NativeScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { Fields } from "../form/Fields";
import { useRoomBelow } from "./roundButton";
import { useKeyboardRoom } from "./useKeyboardRoom";

interface Props extends ScrollViewProps {
  ref?: Ref<NativeScrollView | null>;
  /** Of a form: from the tap on its button to the answer its fields take nothing. */
  saving?: boolean;
}

/** Keeps the text field in use above the keyboard; the body of every form. */
export function ScrollView({ ref, style, contentContainerStyle, saving, onLayout, children, ...props }: Props) {
  const view = useRef<NativeScrollView>(null);
  useImperativeHandle<NativeScrollView | null, NativeScrollView | null>(ref, () => view.current);
  const { room, measure } = useKeyboardRoom(view);
  const roomBelow = useRoomBelow();
  const isForm = saving !== undefined;
  return (
    <NativeScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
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
