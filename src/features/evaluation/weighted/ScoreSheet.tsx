import type { ReactNode } from "react";
import { ScrollView } from "../../../components/page/ScrollView";
import { Answers } from "../../../components/window/Answers";
import { RNBottomModal } from "../../../components/window/BottomModal";
import type { SheetHeight } from "../../../components/window/sheetHeight";
import type { Color } from "../../../core/theme";

interface ScoreSheetProps {
  isVisible: boolean;
  height?: SheetHeight | "auto";
  onClose: () => void;
  /** The words on the button that closes the sheet and calls `onPress`. */
  label?: string;
  color?: Color;
  onPress: () => void;
  children: ReactNode;
}

/** A sheet over the list of scores, in which the user fills in or confirms something. */
export function ScoreSheet({ isVisible, height = "auto", onClose, children, ...action }: ScoreSheetProps) {
  const { label = "Simpan", color, onPress } = action;
  const act = () => {
    // A second tap may reach the button while the sheet slides away.
    if (!isVisible) return;
    onClose();
    onPress();
  };
  return (
    <RNBottomModal isVisible={isVisible} onDismiss={onClose} height={height}>
      <ScrollView contentContainerStyle={{ gap: 8 }}>{children}</ScrollView>
      <Answers label={label} color={color} onPress={act} onBack={onClose} />
    </RNBottomModal>
  );
}
