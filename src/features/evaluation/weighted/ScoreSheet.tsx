import type { ReactNode } from "react";
import { Button } from "../../../components/look/Button";
import { ScrollView } from "../../../components/page/ScrollView";
import { RNBottomModal } from "../../../components/window/BottomModal";
import type { SheetHeight } from "../../../components/window/sheetHeight";
import { Box, type Color } from "../../../core/theme";

interface ScoreSheetProps {
  isVisible: boolean;
  height?: SheetHeight | "auto";
  onClose: () => void;
  /** What the sheet is there for; it closes then. */
  label?: string;
  color?: Color;
  onPress: () => void;
  children: ReactNode;
}

/** Something to fill in or to confirm, over the list of scores. */
export function ScoreSheet({ isVisible, height = "auto", onClose, children, ...action }: ScoreSheetProps) {
  const { label = "Simpan", color = "primary", onPress } = action;
  const act = () => {
    // A last tap reaches the sheet while it slides away.
    if (!isVisible) return;
    onClose();
    onPress();
  };
  return (
    <RNBottomModal isVisible={isVisible} onDismiss={onClose} height={height}>
      <ScrollView contentContainerStyle={{ gap: 8 }}>{children}</ScrollView>
      <Box flexDirection="row" gap="m" marginTop="s">
        <Button label="Kembali" secondary onPress={onClose} containerStyle={{ flex: 1 }} />
        <Button label={label} bgColor={color} onPress={act} containerStyle={{ flex: 1 }} />
      </Box>
    </RNBottomModal>
  );
}
