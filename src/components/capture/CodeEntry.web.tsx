import { useState } from "react";
import { Box } from "../../core/theme";
import { RNTextInput } from "../form/RNTextInput";
import { MainButton } from "../look/MainButton";

/** For computers without a camera. */
export function CodeEntry({ onEnter }: { onEnter: (code: string) => void }) {
  const [code, setCode] = useState("");
  const enter = () => code.trim() && onEnter(code.trim());
  return (
    <Box margin="m" padding="m" borderRadius="s" backgroundColor="white">
      <RNTextInput label="Kode Kartu" value={code} onChangeText={setCode} onSubmitEditing={enter} />
      <MainButton label="Gunakan Kode" disabled={!code.trim()} onPress={enter} />
    </Box>
  );
}
