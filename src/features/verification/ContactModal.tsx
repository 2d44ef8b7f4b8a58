import { Linking } from "react-native";
import { ILWakaf } from "../../assets/icons/asset";
import { Button } from "../../components/look/Button";
import { Gap } from "../../components/look/Gap";
import { Modal } from "../../components/window/Modal";
import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { callCustomerCenter } from "../../core/contact";
import { showToast } from "../../core/messages";
import { store } from "../../core/store";
import { Box, Text } from "../../core/theme";
import { FullWindow } from "./FullWindow";

/** Opens a mail to the institution, with the user's name and number already in it. */
function writeMail(): void {
  const { pesantren = BRANCH_APP_DATA, user } = store.getState().main;
  const { app_name, admin_email } = pesantren;
  const body = `Assalamualaikum Admin ${app_name}, saya ${user?.name ?? ""} nomor HP ${user?.phone ?? ""}`;
  const link = `mailto:${admin_email}?subject=${encodeURIComponent(app_name)}&body=${encodeURIComponent(body)}`;
  Linking.openURL(link).catch(() => showToast("Aplikasi email tidak dapat dibuka."));
}

interface ContactModalProps {
  show: boolean;
  setShow: (show: boolean) => void;
}

/** Ways to reach the administrators, who can correct a wrong phone number. */
export function ContactModal({ show, setShow }: ContactModalProps) {
  const close = () => setShow(false);
  return (
    <Modal isVisible={show} onDissmiss={close} onBackdropPress={() => {}} withScrollView={false} style={{ margin: 0 }}>
      <FullWindow
        onClose={close}
        foot={
          <Box style={{ paddingHorizontal: 34, paddingBottom: 30 }}>
            <Button label="WhatsApp" secondary onPress={() => callCustomerCenter()} />
            <Gap height={10} />
            <Button label="Email" onPress={writeMail} />
          </Box>
        }
      >
        <Box alignItems="center" style={{ paddingHorizontal: 34, gap: 32 }}>
          <ILWakaf />
          <Text fontFamily="Asap-SemiBold" fontSize={23} textAlign="center" accessibilityRole="header">
            Hubungi kami melalui beberapa channel berikut.
          </Text>
        </Box>
      </FullWindow>
    </Modal>
  );
}
