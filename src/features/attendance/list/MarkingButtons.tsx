import { Button } from "../../../components/look/Button";
import { ButtonRow } from "../../../components/look/ButtonRow";
import { type IconName, Icons } from "../../../components/look/Icons";
import { MainButton } from "../../../components/look/MainButton";
import { Box, inkFor, inks } from "../../../core/theme";
import { BRANCH_STUDENT_ID_TYPE } from "../../../settings/app";

interface MarkingButtonsProps {
  onScan: () => void;
  onNumber: () => void;
  onScanner: () => void;
}

const sign = (name: IconName<"MaterialCommunityIcons">, color = inks.secondary) => (
  <Icons.MaterialCommunityIcons name={name} size={20} color={color} />
);

/** The ways to mark pupils one by one: by card with the camera, by number, or by card with a connected scanner. */
export const MarkingButtons = ({ onScan, onNumber, onScanner }: MarkingButtonsProps) => (
  <Box padding="m" gap="s" backgroundColor="white">
    <ButtonRow>
      <Button label="Scan QR" icon={sign("qrcode-scan")} secondary onPress={onScan} />
      <Button label={`Catat ${BRANCH_STUDENT_ID_TYPE}`} icon={sign("notebook-outline")} secondary onPress={onNumber} />
    </ButtonRow>
    <MainButton label="Gunakan Alat Scanner" icon={sign("barcode-scan", inkFor("primary"))} onPress={onScanner} />
  </Box>
);
