import type { ReactNode } from "react";
import { Button } from "../../../components/look/Button";
import { ButtonRow } from "../../../components/look/ButtonRow";
import { MainButton } from "../../../components/look/MainButton";
import { Modal } from "../../../components/window/Modal";
import { Box, type Color, Text } from "../../../core/theme";

interface QuestionProps {
  isVisible: boolean;
  title: string;
  children?: ReactNode;
  yes: string;
  /** The colour of the button that says yes. Without it, the other button is red. */
  yesColor?: Color;
  onYes: () => void;
  onNo: () => void;
}

/** A question with two buttons: "Batal", and one that says yes. */
export const Question = ({ isVisible, title, children, yes, yesColor, onYes, onNo }: QuestionProps) => (
  <Modal isVisible={isVisible} onDissmiss={onNo}>
    <Box backgroundColor="white" borderRadius="s" padding="m" gap="m" width="100%">
      <Text variant="bold">{title}</Text>
      {children}
      <ButtonRow>
        <Button label="Batal" bgColor={yesColor ? "greyLight" : "danger"} onPress={onNo} />
        <MainButton label={yes} bgColor={yesColor ?? "primary"} onPress={onYes} />
      </ButtonRow>
    </Box>
  </Modal>
);
