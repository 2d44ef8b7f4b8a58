import { useRef, useState } from "react";
import { CheckBox } from "../../../components/form/CheckBox";
import { MainButton } from "../../../components/look/MainButton";
import { PressArea } from "../../../components/look/PressArea";
import { Modal } from "../../../components/window/Modal";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import { toMoney } from "../../../helpers/money";
import { capitalizeEveryWord } from "../../../helpers/text";
import type { ZakatPayment } from "../requests";

interface ModalConfimProps {
  isVisible: boolean;
  payment: ZakatPayment;
  onDissmiss: () => void;
  /** Called when the user has agreed and the dialog has closed. */
  onConfirm: () => void;
}

/** Shows the payment with the intention (niat) that belongs to giving zakat, and asks for the user's consent. */
export function ModalConfim({ isVisible, payment, onDissmiss, onConfirm }: ModalConfimProps) {
  const agreed = useRef(false);
  const agree = () => {
    agreed.current = true;
    onDissmiss();
  };
  const end = () => {
    if (agreed.current) onConfirm();
    agreed.current = false;
  };
  return (
    <Modal isVisible={isVisible} onDissmiss={onDissmiss} onModalHide={end}>
      <Intention payment={payment} onAgree={agree} />
    </Modal>
  );
}

function Intention({ payment, onAgree }: { payment: ZakatPayment; onAgree: () => void }) {
  const { app_name } = useAppSelector(({ main }) => main.pesantren) ?? BRANCH_APP_DATA;
  const [consents, setConsents] = useState(false);
  const { zakat_type, amount } = payment;
  const consent = `Dengan ini saya menyetujui pembayaran zakat secara online melalui ${app_name}`;
  return (
    <Box backgroundColor="white" borderRadius="m" padding="l" gap="m" width="100%">
      <Box alignItems="center" gap="s">
        <Text variant="body_2">Total Pembayaran</Text>
        <Text variant="title_1">{toMoney(amount)}</Text>
        <Text variant="bold">{`Zakat ${capitalizeEveryWord(zakat_type)}`}</Text>
      </Box>
      <Text variant="body_2" textAlign="center">
        {`"Saya niat berzakat ${zakat_type} sebanyak ${toMoney(amount)} yang wajib bagi diri saya pada tahun ini karena Allah ta'ala"`}
      </Text>
      <PressArea onPress={() => setConsents(!consents)} style={{ flexDirection: "row", alignItems: "center", gap: 16 }}>
        <CheckBox value={consents} onPress={setConsents} label={consent} />
        <Text variant="small" flex={1}>
          {consent}
        </Text>
      </PressArea>
      <MainButton label="Bayar" disabled={!consents} onPress={onAgree} />
    </Box>
  );
}
