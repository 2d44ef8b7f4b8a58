import { useState } from "react";
import { QrCode } from "../../../components/look/QrCode";
import { Tap } from "../../../components/look/Tap";
import { Modal } from "../../../components/window/Modal";
import { Box } from "../../../core/theme";

/** The small QR code on a card. A tap enlarges it, so that a reader can scan it. */
export function CardCode({ value }: { value: string }) {
  const [large, setLarge] = useState(false);
  return (
    <>
      <Tap label="Perbesar kode QR" onPress={() => setLarge(true)} style={{ padding: 4, backgroundColor: "white" }}>
        <QrCode value={value} size={60} />
      </Tap>
      <Modal isVisible={large} onDissmiss={() => setLarge(false)}>
        <Box backgroundColor="white" padding="m" borderRadius="s">
          <QrCode value={value} size={180} />
        </Box>
      </Modal>
    </>
  );
}
