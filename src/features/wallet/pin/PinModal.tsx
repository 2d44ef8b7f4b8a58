import { ILPinCode } from "../../../assets/icons/asset";
import { Modal } from "../../../components/window/Modal";
import { useLeft } from "../../../components/window/useLeft";
import type { PaymentCallback } from "./outcome";
import { PinQuestion } from "./PinQuestion";
import { usePaying } from "./usePaying";

interface PinModalProps {
  isVisible: boolean;
  setVisible: (visible: boolean) => void;
  /**
   * Has to pay with the PIN, which may be too short. The window can't be closed before `callback.onSettled` is called.
   */
  onConfirm: (pin: string, callback: PaymentCallback) => void;
}

/** A window that asks for the PIN and pays. The screen that asks for a PIN is in PIN.tsx. */
export function PIN({ isVisible, setVisible, onConfirm }: PinModalProps) {
  const close = () => setVisible(false);
  const [begin, paying] = usePaying(isVisible, close);
  // Closes when the user goes to another screen: after coming back, they might not know what the PIN is for.
  useLeft(() => isVisible && close());
  const confirm = (pin: string) => {
    const callback = begin();
    if (callback) onConfirm(pin, callback);
  };
  return (
    <Modal variant="screen" headerTitle="" isVisible={isVisible} onDissmiss={() => paying || close()}>
      <PinQuestion loading={paying} onPin={confirm}>
        <ILPinCode />
      </PinQuestion>
    </Modal>
  );
}
