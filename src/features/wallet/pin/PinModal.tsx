import { useRef, useState } from "react";
import { ILPinCode } from "../../../assets/icons/asset";
import { Modal } from "../../../components/window/Modal";
import { useLeft } from "../../../components/window/useLeft";
import type { Call } from "../../../core/request";
import { PinQuestion } from "./PinQuestion";
import { type PayOptions, pay } from "./pay";

type Switch = (on: boolean) => void;

interface PinModalProps {
  isVisible: boolean;
  setVisible: Switch;
  /** Gets what was typed, of any length. While `setLoading` is on, no other PIN comes and nobody can leave. */
  onConfirm: (pin: string, setLoading: Switch) => void;
}

/**
 * A window over the screen that asks for the PIN and stays until its caller closes it, or the screen is left. PIN.tsx has
 * the screen of that name.
 */
export function PIN({ isVisible, setVisible, onConfirm }: PinModalProps) {
  const [loading, showLoading] = useState(false);
  // Ten taps may come before a redraw.
  const busy = useRef(false);
  const setLoading = (on: boolean) => {
    busy.current = on;
    showLoading(on);
  };
  // Found there later, it would ask for nobody knows what.
  useLeft(() => isVisible && setVisible(false));
  return (
    <Modal variant="screen" headerTitle="" isVisible={isVisible} onDissmiss={() => busy.current || setVisible(false)}>
      <PinQuestion loading={loading} onPin={(pin) => busy.current || onConfirm(pin, setLoading)}>
        <ILPinCode />
      </PinQuestion>
    </Modal>
  );
}

/** Pays with the PIN of that page. Only after a refusal does it stay, for another try. */
export function payInModal<Data>(
  call: Call<Data>,
  options: PayOptions<Data>,
  { setVisible, setLoading }: { setVisible: Switch; setLoading: Switch },
): Promise<void> {
  setLoading(true);
  return pay(call, options, {
    onSettled: ({ end }) => {
      setLoading(false);
      if (end !== "refused") setVisible(false);
    },
  });
}
