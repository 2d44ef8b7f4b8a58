import { useState } from "react";
import { Box } from "../../core/theme";
import { RNTextInput } from "../form/RNTextInput";
import { MainButton } from "../look/MainButton";
import type { CodeEntryProps } from "./CodeEntry";

/** A field in which the user types a code, for computers without a camera. */
export function CodeEntry({ onEnter, label = "Kode Kartu" }: CodeEntryProps) {
  const [code, setCode] = useState("");
  const enter = () => code.trim() && onEnter(code.trim());
  return (
    <Box margin="m" padding="m" borderRadius="s" backgroundColor="white">
      <RNTextInput label={label} value={code} onChangeText={setCode} onSubmitEditing={enter} />
      <MainButton label="Gunakan Kode" disabled={!code.trim()} onPress={enter} />
    </Box>
  );
}
