import type { ReactNode } from "react";
import { Modal } from "../../../components/window/Modal";
import { Box, Text } from "../../../core/theme";
import type { SheetProps } from "../RowSheet";

/** A question on a card in the middle of the screen. */
export const Dialog = ({
  title,
  children,
  isVisible,
  onDismiss,
}: SheetProps & { title: string; children: ReactNode }) => (
  <Modal isVisible={isVisible} onDissmiss={onDismiss}>
    <Box backgroundColor="white" borderRadius="m" padding="m" gap="m" width="75%">
      <Text variant="bigbold" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
      {children}
    </Box>
  </Modal>
);
