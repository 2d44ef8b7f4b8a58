import { useEffect, useRef, useState } from "react";
import { StatusBar } from "react-native";
import { lazyScreen } from "../../components/page/lazyScreen";
import { Modal } from "../../components/window/Modal";
import { useUser } from "../../core/user";

interface VerifyPhoneModalProps {
  show?: boolean;
  setShow?: (show: boolean) => void;
  /** Opens the window by itself if the user's number isn't verified. */
  autoVerify?: boolean;
}

const PhoneSteps = lazyScreen(() => import("./PhoneSteps"));

/** A window in which the user asks for a verification link to their own number. */
export function VerifyPhoneModal({ show, setShow, autoVerify = false }: VerifyPhoneModalProps) {
  const { isNotVerified } = useUser();
  const [visible, setVisible] = useState(false);
  // The explanation is shown once. When the window is opened again, it begins with the button that sends the link.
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
      // By default the window would be named after its first text, and that is the spinner's.
      label="Verifikasi Nomor HP"
      isVisible={visible}
      onDissmiss={dismiss}
      onBackdropPress={() => {}}
      withScrollView={false}
      style={{ margin: 0 }}
    >
      <StatusBar barStyle="dark-content" />
      <PhoneSteps {...{ introducing, setIntroducing, dismiss }} />
    </Modal>
  );
}
