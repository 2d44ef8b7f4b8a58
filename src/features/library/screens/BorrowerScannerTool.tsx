import { useRef } from "react";
import { CardScanner } from "../../../components/capture/CardScanner";
import { alertUnread, showRead } from "../../../components/capture/tellRead";
import { isStudentNumber } from "../../students";
import { useBorrower } from "../useBorrower";

/** Finds the pupil who borrows by the code on their card, which a connected scanner types into a field. */
export default function BorrowerScannerToolScreen() {
  const scanner = useRef<{ focus: () => void }>(null);
  const listen = () => scanner.current?.focus();
  const { byNumber, byCard, isLoading } = useBorrower({
    onFound: ({ name }) => showRead(name),
    onFailure: (message) => alertUnread(message, listen),
  });
  const take = async (code: string) => {
    await (isStudentNumber(code) ? byNumber(code) : byCard(code, { event_id: 0 }));
    listen();
  };
  return <CardScanner ref={scanner} onCode={take} busy={isLoading} />;
}
