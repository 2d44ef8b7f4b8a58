import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Animation } from "../look/Animation";
import { Button } from "../look/Button";
import { Overlay } from "./Overlay";

interface SuccessModalProps {
  /** Drawn under the animation. */
  content: ReactNode;
  show: boolean;
  /** Called with false when the user closes the window. */
  setShow: (show: boolean) => void;
}

/** A window that says that something has worked. The screen below it stays open. */
export function SuccessModal({ content, show, setShow }: SuccessModalProps) {
  const { bottom } = useSafeAreaInsets();
  const close = () => setShow(false);
  return (
    <Overlay
      visible={show}
      align="bottom"
      dim={0.5}
      enter="slideInUp"
      exit="slideOutDown"
      onBack={close}
      onBackdropPress={close}
    >
      <View style={[styles.panel, { paddingBottom: 16 + bottom }]}>
        <View style={styles.animation}>
          <Animation name="success" width="100%" height="100%" />
        </View>
        {content}
        <Button label="Kembali" onPress={close} containerStyle={{ marginTop: "m" }} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: "center", backgroundColor: "white", padding: 16 },
  animation: { width: "50%", aspectRatio: 1 },
});
