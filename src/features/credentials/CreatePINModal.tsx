import { lazyScreen } from "../../components/page/lazyScreen";
import { Modal } from "../../components/window/Modal";
import type { CardHolder } from "./changes";

interface CreatePINModalProps {
  show: boolean;
  setShow: (show: boolean) => void;
  /** The pupil whose card gets a new PIN. Without a pupil it is the user's own account that gets one. */
  santri?: CardHolder;
  type?: string;
}

const CreatePINScreen = lazyScreen(() => import("./screens/CreatePINScreen"));

export function CreatePINModal({ show, setShow, santri, type = "modal" }: CreatePINModalProps) {
  const title = santri ? "Ubah PIN Dompa" : "Buat PIN Dompa";
  return (
    <Modal variant="screen" isVisible={show} onDissmiss={() => setShow(false)} headerTitle={title}>
      <CreatePINScreen {...{ santri, setShow, type }} />
    </Modal>
  );
}
