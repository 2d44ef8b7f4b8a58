import { Modal } from "../../components/window/Modal";
import { goBack, navigationRef } from "../../core/navigation";
import { forms, type HandedOver, RegisterContext } from "./register/form";
import { RegisterSteps } from "./register/steps";
import { WindowOpen } from "./useAttempt";

interface RegisterModalProps {
  show: boolean;
  setShow: (show: boolean) => void;
  /** What the user has entered at the sign-in from which this window opens. */
  propsData?: HandedOver;
  /** Called before the home tab opens. */
  onRegistered?: () => void;
}

/** The registration, in a window over any screen. */
export function RegisterModal({ show, setShow, propsData, onRegistered }: RegisterModalProps) {
  const leave = () => setShow(false);
  const leaveAll = () => {
    leave();
    onRegistered?.();
  };
  const back = () => (navigationRef.getCurrentRoute()?.name === "register_check" ? leave() : goBack());
  return (
    <Modal variant="screen" isVisible={show} onDissmiss={back} headerTitle="" label="Daftar">
      <WindowOpen value={show}>
        <RegisterContext value={{ form: forms.modal, handedOver: propsData, leave, leaveAll }}>
          <RegisterSteps />
        </RegisterContext>
      </WindowOpen>
    </Modal>
  );
}
