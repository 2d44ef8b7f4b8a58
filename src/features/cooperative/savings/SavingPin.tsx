import type { Call } from "../../../core/request";
import { PIN, payInModal } from "../../wallet";
import { SAVING_READS } from "../requests";

interface SavingPinProps<Data> {
  asking: boolean;
  setAsking: (asking: boolean) => void;
  /** What the PIN is asked for. */
  call: (pin: string) => Call<Data>;
  done: (data: Data) => void;
}

/** Asks for the PIN and moves money between the savings account and the cooperative. */
export const SavingPin = <Data,>({ asking, setAsking, call, done }: SavingPinProps<Data>) => (
  <PIN
    isVisible={asking}
    setVisible={setAsking}
    onConfirm={(pin, setLoading) =>
      payInModal(call(pin), { done, refreshes: SAVING_READS }, { setVisible: setAsking, setLoading })
    }
  />
);
