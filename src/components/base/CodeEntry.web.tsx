import { useState } from "react";
import { Box } from "../../core/theme";
import { Button } from "../Button";
import { RNTextInput } from "../RNTextInput";

/** For computers without a camera. */
export function CodeEntry({ onEnter }: { onEnter: (code: string) => void }) {
  const [code, setCode] = useState("");
  const enter = () => code.trim() && onEnter(code.trim());
  return (
    <Box position="absolute" bottom={24} left={16} right={16} padding="m" borderRadius="s" backgroundColor="white">
      <RNTextInput label="Kode Kartu" value={code} onChangeText={setCode} onSubmitEditing={enter} />
      <Button label="Gunakan Kode" bgColor="primary" disabled={!code.trim()} onPress={enter} />
    </Box>
  );
}
