import { useState } from "react";
import { LineField } from "../../../components/form/LineField";
import { MainButton } from "../../../components/look/MainButton";
import { Box } from "../../../core/theme";

/** Asks for the PIN, which is kept only while the sheet is open. */
export function PinForm({ onPin }: { onPin: (pin: string) => void }) {
  const [pin, setPin] = useState("");
  return (
    <Box gap="m">
      <LineField label="Masukkan PIN Anda" placeholder="******" secure number max={6} value={pin} setValue={setPin} />
      <MainButton
        label="Lanjutkan"
        disabled={pin.length < 6}
        onPress={() => {
          setPin("");
          onPin(pin);
        }}
      />
    </Box>
  );
}
