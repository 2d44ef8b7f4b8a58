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
  /** The words on the button that closes the sheet and calls `onPress`. */
  label?: string;
  color?: Color;
  onPress: () => void;
  children: ReactNode;
}

/** A sheet over the list of scores, in which the user fills in or confirms something. */
export function ScoreSheet({ isVisible, height = "auto", onClose, children, ...action }: ScoreSheetProps) {
  const { label = "Simpan", color = "primary", onPress } = action;
  const act = () => {
    // A second tap may reach the button while the sheet slides away.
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
