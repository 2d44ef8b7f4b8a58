import { PhotoBox } from "../../../components/capture/PhotoBox";
import { StatusCard } from "../../../components/look/StatusCard";
import { Box, Text } from "../../../core/theme";

interface SelfieProps {
  photo: string;
  onChange: (photo: string) => void;
}

export const Selfie = ({ photo, onChange }: SelfieProps) => (
  <Box gap="s">
    <Text variant="subtitle_2">Foto Selfie</Text>
    <PhotoBox
      photo={photo}
      onTake={onChange}
      onRemove={() => onChange("")}
      folder="attendance"
      label="Foto Selfie"
      invitation="selfie.png"
      whole
    />
    <StatusCard
      type="warning"
      message="Foto wajib menunjukan lokasi tempat Anda melakukan Selfie. Contohnya gerbang sekolah, ruangan guru, atau objek objek khusus lainnya"
    />
  </Box>
);
