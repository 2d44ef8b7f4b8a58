import { useState } from "react";
import { Button } from "../../../components/look/Button";
import { ButtonRow } from "../../../components/look/ButtonRow";
import { MainButton } from "../../../components/look/MainButton";
import BottomModal from "../../../components/window/BottomModal";
import { Box, Text } from "../../../core/theme";
import { useBeforeLeaving } from "../../../core/useBeforeLeaving";

/** Asks before the user leaves an unfinished exam, also with the phone's own back button. */
export function LeaveSheet({ active }: { active: boolean }) {
  const [leaving, setLeaving] = useState<() => void>();
  useBeforeLeaving(active, (go) => setLeaving(() => go));
  const stay = () => setLeaving(undefined);
  const leave = () => {
    stay();
    leaving?.();
  };
  return (
    <BottomModal visible={!!leaving} onDismiss={stay}>
      <Box padding="m" gap="m">
        <Text variant="bigbold">Lanjut Mengisi Survei?</Text>
        <Text variant="body_2" color="danger">
          Survei yang telah Anda isi tidak akan tersimpan jika tidak melanjutkan !
        </Text>
        <ButtonRow gap="m">
          <Button label="Tidak" bgColor="danger" onPress={leave} />
          <MainButton label="Lanjut Mengisi" onPress={stay} />
        </ButtonRow>
      </Box>
    </BottomModal>
  );
}
