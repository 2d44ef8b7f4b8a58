import { type PayOptions, PIN, type PinCall, pay } from "../../wallet";
import { SAVING_READS } from "../requests";

interface SavingPinProps<Data> extends Pick<PayOptions<Data>, "name" | "done" | "show"> {
  asking: boolean;
  setAsking: (asking: boolean) => void;
  /** The request to send with the PIN. */
  call: (pin: string) => PinCall<Data>;
}

/** Asks for the PIN and moves money between the savings account and the cooperative. */
export const SavingPin = <Data,>({ asking, setAsking, call, ...options }: SavingPinProps<Data>) => (
  <PIN
    isVisible={asking}
    setVisible={setAsking}
    onConfirm={(pin, callback) => pay(call(pin), { ...options, refreshes: SAVING_READS }, callback)}
  />
);
