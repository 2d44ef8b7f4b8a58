import { Button } from "../../components/look/Button";
import { MainButton } from "../../components/look/MainButton";
import { navigate } from "../../core/navigation";
import { Box } from "../../core/theme";
import { BRANCH_STUDENT_ID_TYPE } from "../../settings/app";

/** Buttons for the three ways to find the pupil who borrows. */
export const BorrowerLookups = () => (
  <Box gap="m">
    <Box flexDirection="row" gap="m">
      <MainButton label="Scan QR" onPress={() => navigate("add_participant_scan")} containerStyle={{ flex: 1 }} />
      <MainButton
        label={`Catat ${BRANCH_STUDENT_ID_TYPE}`}
        onPress={() => navigate("add_participant")}
        containerStyle={{ flex: 1 }}
      />
    </Box>
    <Button label="Gunakan Alat Scanner" secondary onPress={() => navigate("add_participant_scan_tool")} />
  </Box>
);
