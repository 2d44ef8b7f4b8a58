import { useRef } from "react";
import { CardScanner } from "../../../components/capture/CardScanner";
import { showRead } from "../../../components/capture/tellRead";
import { isNumber } from "../../students";
import { alertFailure } from "../alertFailure";
import { useBorrower } from "../useBorrower";

/** Finds the pupil who borrows by their card, which a scanner reads. */
export default function BorrowerScannerToolScreen() {
  const scanner = useRef<{ focus: () => void }>(null);
  const { byNumber, byCard, isLoading } = useBorrower({
    onFound: ({ name }) => showRead(name),
    onFailure: alertFailure,
  });
  const take = async (code: string) => {
    await (isNumber(code) ? byNumber(code) : byCard(code, { event_id: 0 }));
    scanner.current?.focus();
  };
  return <CardScanner ref={scanner} onCode={take} busy={isLoading} />;
}
