import { RNBottomModal } from "../../../components/window/BottomModal";
import { forgotPin } from "./leads";
import { PinPad } from "./PinPad";

interface InputPINModalProps {
  show: boolean;
  onDismiss: () => void;
  /** Closes the sheet that has opened the pad. */
  dismissAll?: () => void;
  onSubmit: (pin: string) => void;
  isLoading?: boolean;
}

/** The PIN pad of the payment sheet, which hides it after the payment. The user can't close it while a payment runs. */
export function InputPINModal({ show, onDismiss, dismissAll, onSubmit, isLoading = false }: InputPINModalProps) {
  const leave = () => isLoading || onDismiss();
  const forget = () => {
    dismissAll?.();
    onDismiss();
    forgotPin();
  };
  return (
    <RNBottomModal
      isVisible={show}
      onDismiss={leave}
      height="100%"
      maxHeight="100%"
      withRadius={false}
      withPaddingContainer={false}
    >
      {/* The sheet itself keeps clear of the lower bar. */}
      <PinPad edges={["top"]} onPin={onSubmit} onForgot={forget} onClose={leave} loading={isLoading} closing={!show} />
    </RNBottomModal>
  );
}
