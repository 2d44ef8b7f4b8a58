import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { RNBottomModal } from "../../components/window/BottomModal";
import { Box, Text } from "../../core/theme";

export interface SheetProps {
  isVisible: boolean;
  onDismiss: () => void;
}

interface RowSheetProps extends SheetProps {
  title?: string;
  /** Stands to the right of the title. */
  aside?: ReactNode;
  children: ReactNode;
}

/** A sheet over two thirds of the screen, with rows to choose from. */
export const RowSheet = ({ title, aside, children, ...sheet }: RowSheetProps) => (
  <RNBottomModal height="67%" withPaddingContainer={false} {...sheet}>
    {title && (
      <Box flexDirection="row" alignItems="center" gap="s" padding="m">
        <Text variant="title_2" flex={1} accessibilityRole="header">
          {title}
        </Text>
        {aside}
      </Box>
    )}
    <ScrollView>{children}</ScrollView>
  </RNBottomModal>
);
