import { Button } from "../../components/look/Button";
import { ButtonRow } from "../../components/look/ButtonRow";
import { MainButton } from "../../components/look/MainButton";
import { navigate } from "../../core/navigation";
import { Box } from "../../core/theme";
import { BRANCH_STUDENT_ID_TYPE } from "../../settings/app";

/** Buttons for the three ways to find the pupil who borrows. */
export const BorrowerLookups = () => (
  <Box gap="m">
    <ButtonRow gap="m">
      <MainButton label="Scan QR" onPress={() => navigate("add_participant_scan")} />
      <MainButton label={`Catat ${BRANCH_STUDENT_ID_TYPE}`} onPress={() => navigate("add_participant")} />
    </ButtonRow>
    <Button label="Gunakan Alat Scanner" secondary onPress={() => navigate("add_participant_scan_tool")} />
  </Box>
);
