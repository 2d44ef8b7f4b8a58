import { CardCamera } from "../../../components/capture/CardCamera";
import { tellRead } from "../../../components/capture/tellRead";
import { useBorrower } from "../useBorrower";

/** Finds the pupil who borrows by the code on their card, which the phone's camera reads. */
export default function BorrowerQrScanScreen() {
  const { byCard } = useBorrower({ onFound: ({ name }) => tellRead(name) });
  return <CardCamera onCard={(card) => byCard(card)} />;
}
