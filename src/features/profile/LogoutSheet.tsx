import { Animation } from "../../components/look/Animation";
import { Answers } from "../../components/window/Answers";
import { RNBottomModal } from "../../components/window/BottomModal";
import { Text } from "../../core/theme";
import { logOut } from "./logOut";

export const LogoutSheet = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <RNBottomModal isVisible={visible} onDismiss={onClose} height="auto">
    <Text variant="bold" color="text" textAlign="center">
      Apakah Anda yakin ingin keluar dari akun Anda?
    </Text>
    <Animation name="logout" width="50%" style={{ alignSelf: "center" }} />
    <Answers
      back="Batal"
      label="Keluar"
      color="danger"
      onPress={() => {
        onClose();
        logOut();
      }}
      onBack={onClose}
    />
  </RNBottomModal>
);
