import { useState } from "react";
import { Icons } from "../../../components/look/Icons";
import { Tap } from "../../../components/look/Tap";
import { Container } from "../../../components/page/Container";
import { FileView } from "../../../components/page/FileView";
import { Modal } from "../../../components/window/Modal";
import { inks, Text } from "../../../core/theme";

/** The documents and photos of a letter, listed by number. A tap opens a file. */
export function Links({ addresses }: { addresses: string[] }) {
  const [shown, setShown] = useState(0);
  const [open, setOpen] = useState(false);
  const address = addresses[shown];
  const show = (index: number) => {
    setShown(index);
    setOpen(true);
  };
  return (
    <>
      {addresses.map((address, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same file may be added twice
        <Tap key={`${address} ${index}`} onPress={() => show(index)} style={link}>
          <Icons.Ionicons name="document-text" size={24} color={inks.info} />
          <Text variant="body_2">{`Tautan ${index + 1}`}</Text>
        </Tap>
      ))}
      <Modal variant="screen" isVisible={open} onDissmiss={() => setOpen(false)} headerTitle={`Tautan ${shown + 1}`}>
        <Container>{address && <FileView address={address} />}</Container>
      </Modal>
    </>
  );
}

const link = { flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 8 } as const;
