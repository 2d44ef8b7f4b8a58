import { Modal } from "../../../components/window/Modal";
import { Box, Text } from "../../../core/theme";

interface DescModalProps {
  visible: boolean;
  content?: string | null;
  onDismiss: () => void;
}

/** Shows a teacher's description of a score. */
export const DescModal = ({ visible, content, onDismiss }: DescModalProps) => (
  <Modal isVisible={visible} onDissmiss={onDismiss}>
    <Box backgroundColor="white" borderRadius="s" padding="m" gap="s" width="100%">
      <Text variant="bigbold" accessibilityRole="header">
        Deskripsi
      </Text>
      <Text variant="body_2">{content}</Text>
    </Box>
  </Modal>
);
