import { useEffect, useRef, useState } from "react";
import { RNTextInput } from "../../../components/form/RNTextInput";

interface NoteProps {
  /** The note as the list has it. */
  value?: string | null;
  /** Called when the user pauses typing or leaves the field. */
  onChange: (text: string) => void;
}

const PAUSE = 1000;

/** For each note that was typed and not reported yet, the function that reports it to the list. */
const unreported = new Set<() => void>();

/**
 * Reports all notes that are still being typed. A list calls this before it is saved, so that they are saved with it.
 */
export const reportNotes = () => {
  for (const report of unreported) report();
};

/**
 * A field for a note about a pupil's attendance. It needs the pupil's id as `key`, since a list uses its rows again for
 * other pupils.
 */
export function Note({ value, onChange }: NoteProps) {
  const [typed, setTyped] = useState<string>();
  const latest = useRef(onChange);
  latest.current = onChange;
  const waiting = useRef<{ text: string; timer: ReturnType<typeof setTimeout> }>(undefined);

  const report = useRef(() => {
    if (!waiting.current) return;
    const { text, timer } = waiting.current;
    clearTimeout(timer);
    waiting.current = undefined;
    unreported.delete(report);
    latest.current(text);
  }).current;
  const type = (text: string) => {
    setTyped(text);
    clearTimeout(waiting.current?.timer);
    waiting.current = { text, timer: setTimeout(report, PAUSE) };
    unreported.add(report);
  };
  useEffect(() => report, [report]);
  // When the list changes the note, for example because it takes a mark back, the field shows that, unless the user is
  // typing.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the list changes the note
  useEffect(() => {
    if (!waiting.current) setTyped(undefined);
  }, [value]);

  return (
    <RNTextInput
      value={typed ?? value ?? ""}
      onChangeText={type}
      onBlur={report}
      placeholder="Klik untuk menambah catatan"
      bordered={false}
      containerStyle={{ marginBottom: "xs" }}
    />
  );
}
