import { useState } from "react";
import { ActivityIndicator } from "react-native";
import { closeAlert } from "../../core/messages";
import { Box, Text } from "../../core/theme";
import { Divider } from "../look/Divider";
import { Tap } from "../look/Tap";

export type Source = "camera" | "galery";
const choices: [Source, string][] = [
  ["camera", "Ambil foto dengan kamera"],
  ["galery", "Pilih dari galeri"],
];

interface SourceChooserProps {
  onChoose: (source: Source) => Promise<void>;
}

/** Asks whether to take a picture or to choose one. The caller closes this alert when the picture is there. */
export function SourceChooser({ onChoose }: SourceChooserProps) {
  const [busy, setBusy] = useState(false);
  const choose = async (source: Source) => {
    setBusy(true);
    await onChoose(source);
    setBusy(false);
  };
  return (
    <Box alignSelf="stretch" marginHorizontal="m" backgroundColor="background" borderRadius="s" padding="m">
      <Text variant="title_2" accessibilityRole="header">
        Tambah Foto
      </Text>
      {choices.map(([source, text]) => (
        <Tap key={source} disabled={busy} onPress={() => choose(source)} style={styles.choice}>
          <Text variant="body_2">{text}</Text>
        </Tap>
      ))}
      {busy && <ActivityIndicator accessibilityLabel="Memuat" />}
      <Divider />
      <Tap onPress={closeAlert} style={styles.choice}>
        <Text variant="body_2" color="danger">
          Batal
        </Text>
      </Tap>
    </Box>
  );
}

const styles = { choice: { paddingVertical: 12 } };
