import { Animation } from "../../components/look/Animation";
import { Button } from "../../components/look/Button";
import { ButtonRow } from "../../components/look/ButtonRow";
import { RNBottomModal } from "../../components/window/BottomModal";
import { Text } from "../../core/theme";
import { logOut } from "./logOut";

export const LogoutSheet = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <RNBottomModal isVisible={visible} onDismiss={onClose} height="auto">
    <Text variant="bold" color="text" textAlign="center">
      Apakah Anda yakin ingin keluar dari akun Anda?
    </Text>
    <Animation name="logout" width="50%" style={{ alignSelf: "center" }} />
    <ButtonRow gap="m">
      <Button label="Batal" secondary onPress={onClose} />
      <Button
        label="Keluar"
        bgColor="danger"
        onPress={() => {
          onClose();
          logOut();
        }}
      />
    </ButtonRow>
  </RNBottomModal>
);
