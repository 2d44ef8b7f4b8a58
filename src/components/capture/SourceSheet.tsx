import { Box, inkFor } from "../../core/theme";
import { type IconName, Icons } from "../look/Icons";
import { MenuItem } from "../look/MenuItem";
import { RNBottomModal } from "../window/BottomModal";
import type { Source } from "./SourceChooser";

const tiles: [Source, title: string, icon: IconName<"Ionicons">][] = [
  ["camera", "Kamera", "camera"],
  ["galery", "Galeri", "image"],
];

interface SourceSheetProps {
  isVisible: boolean;
  busy: boolean;
  onChoose: (source: Source) => void;
  onDismiss: () => void;
}

/** Asks whether to take a photo or to choose one. It stays open, since the user may want another photo. */
export const SourceSheet = ({ isVisible, busy, onChoose, onDismiss }: SourceSheetProps) => (
  <RNBottomModal isVisible={isVisible} onDismiss={onDismiss} height="auto">
    <Box flexDirection="row" justifyContent="space-evenly">
      {tiles.map(([source, title, icon]) => (
        <MenuItem
          key={source}
          title={title}
          icon={<Icons.Ionicons name={icon} size={24} color={inkFor("primary")} />}
          disabled={busy}
          onPress={() => onChoose(source)}
        />
      ))}
    </Box>
  </RNBottomModal>
);
