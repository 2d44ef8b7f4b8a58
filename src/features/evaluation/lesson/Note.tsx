import { useEffect, useRef, useState } from "react";
import { RNTextInput } from "../../../components/form/RNTextInput";

interface NoteProps {
  held?: string | null;
  /** Told once the typing has paused, or the field is left. */
  onChange: (text: string) => void;
}

const PAUSE = 1000;

/** Those that still wait for it. */
const unsaid = new Set<() => void>();

/** For whoever saves a list right now: the notes that are being typed belong to it. */
export const tellNotes = () => {
  for (const tell of unsaid) tell();
};

/** A few words about a pupil's attendance. Give it the pupil's key: rows of a list are used again for others. */
export function Note({ held, onChange }: NoteProps) {
  const [typed, setTyped] = useState<string>();
  const latest = useRef(onChange);
  latest.current = onChange;
  const waiting = useRef<{ text: string; timer: ReturnType<typeof setTimeout> }>(undefined);

  const report = useRef(() => {
    if (!waiting.current) return;
    const { text, timer } = waiting.current;
    clearTimeout(timer);
    waiting.current = undefined;
    unsaid.delete(report);
    latest.current(text);
  }).current;
  const type = (text: string) => {
    setTyped(text);
    clearTimeout(waiting.current?.timer);
    waiting.current = { text, timer: setTimeout(report, PAUSE) };
    unsaid.add(report);
  };
  useEffect(() => report, [report]);
  // The list may take a note back, though never one that is being typed.
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows what the list holds
  useEffect(() => {
    if (!waiting.current) setTyped(undefined);
  }, [held]);

  return (
    <RNTextInput
      value={typed ?? held ?? ""}
      onChangeText={type}
      onBlur={report}
      placeholder="Klik untuk menambah catatan"
      bordered={false}
      containerStyle={{ marginBottom: "xs" }}
    />
  );
}
