import { type Ref, useImperativeHandle, useRef } from "react";
import { ScrollView as NativeScrollView, type ScrollViewProps } from "react-native";
import { useRoomBelow } from "./roundButton";
import { useKeyboardRoom } from "./useKeyboardRoom";

interface Props extends ScrollViewProps {
  ref?: Ref<NativeScrollView | null>;
}

/** Keeps the text field in use above the keyboard; the body of every form. */
export function ScrollView({ ref, style, contentContainerStyle, onLayout, ...props }: Props) {
  const view = useRef<NativeScrollView>(null);
  useImperativeHandle<NativeScrollView | null, NativeScrollView | null>(ref, () => view.current);
  const { room, measure } = useKeyboardRoom(view);
  const roomBelow = useRoomBelow();
  return (
    <NativeScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={view}
      contentContainerStyle={[contentContainerStyle, !props.horizontal && roomBelow]}
      style={[style, room > 0 && { marginBottom: room }]}
      onLayout={(event) => {
        measure();
        onLayout?.(event);
      }}
    />
  );
}
