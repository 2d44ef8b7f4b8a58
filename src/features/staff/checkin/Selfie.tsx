import type { ComponentProps } from "react";
import { PhotoBox } from "../../../components/capture/PhotoBox";
import { StatusCard } from "../../../components/look/StatusCard";
import { Box, Text } from "../../../core/theme";

interface SelfieProps {
  photo: string;
  onChange: (photo: string) => void;
  /** Says what the photo has to show. */
  notice?: Pick<ComponentProps<typeof StatusCard>, "type" | "message">;
}

const anywhere = {
  type: "warning",
  message:
    "Foto wajib menunjukan lokasi tempat Anda melakukan Selfie. Contohnya gerbang sekolah, ruangan guru, atau objek objek khusus lainnya",
} as const;

export const Selfie = ({ photo, onChange, notice = anywhere }: SelfieProps) => (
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
    <StatusCard {...notice} />
  </Box>
);
