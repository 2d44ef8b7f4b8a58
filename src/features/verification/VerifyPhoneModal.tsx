import { useEffect, useRef, useState } from "react";
import { lazyScreen } from "../../components/page/lazyScreen";
import { Modal } from "../../components/window/Modal";
import { useUser } from "../../core/user";

interface VerifyPhoneModalProps {
  show?: boolean;
  setShow?: (show: boolean) => void;
  /** Opens by itself while the user's number isn't verified. */
  autoVerify?: boolean;
}

const PhoneSteps = lazyScreen(() => import("./PhoneSteps"));

/** Has a verification link sent to the user's own number. */
export function VerifyPhoneModal({ show, setShow, autoVerify = false }: VerifyPhoneModalProps) {
  const { isNotVerified } = useUser();
  const [visible, setVisible] = useState(false);
  // Read once: a second opening begins where the link is sent.
  const [introducing, setIntroducing] = useState(true);

  const latest = useRef(isNotVerified);
  latest.current = isNotVerified;
  useEffect(() => {
    if (autoVerify) setVisible(latest.current);
    else if (show) setVisible(true);
  }, [show, autoVerify]);

  const dismiss = () => {
    setShow?.(false);
    setVisible(false);
  };
  return (
    <Modal
      isVisible={visible}
      onDissmiss={dismiss}
      onBackdropPress={() => {}}
      withScrollView={false}
      style={{ margin: 0 }}
    >
      <PhoneSteps {...{ introducing, setIntroducing, dismiss }} />
    </Modal>
  );
}
