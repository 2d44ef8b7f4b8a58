import { type Dispatch, Fragment, type ReactNode, type SetStateAction, useEffect, useRef } from "react";
import { RNBottomModal } from "./BottomModal";
import { openSubject } from "./openSubjects";
import type { SheetHeight } from "./sheetHeight";

interface SubjectSheetProps<Subject> {
  /** What the sheet is about. The sheet is open as long as there is a subject. */
  subject: Subject | undefined;
  setSubject: Dispatch<SetStateAction<Subject | undefined>>;
  height?: SheetHeight | "auto";
  title?: (subject: Subject) => string;
  /** The content, which begins anew for each subject. `close` does nothing if the next subject is already there. */
  children: (subject: Subject, close: () => void) => ReactNode;
}

/** A sheet about one thing, such as a record. The thing stays visible while the sheet slides out. */
export function SubjectSheet<Subject extends object>({
  subject,
  setSubject,
  title,
  children,
  ...sheet
}: SubjectSheetProps<Subject>) {
  const last = useRef({ subject, turn: 0 });
  if (subject && subject !== last.current.subject) last.current = { subject, turn: last.current.turn + 1 };
  const { subject: shown, turn } = last.current;
  const close = () => setSubject((now) => (now === shown ? undefined : now));
  useEffect(() => (subject ? openSubject(subject) : undefined), [subject]);
  return (
    <RNBottomModal isVisible={!!subject} onDismiss={close} title={shown && title?.(shown)} {...sheet}>
      {shown && <Fragment key={turn}>{children(shown, close)}</Fragment>}
    </RNBottomModal>
  );
}
