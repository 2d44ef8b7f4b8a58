import { useState } from "react";

interface ChoiceOptions<Entry> {
  /** What the caller holds. */
  selected: Entry[];
  /** What counts as chosen until the choice is first opened. */
  first?: Entry[];
  /** Entries of one id are one, also when it is a number here and a text there. */
  idOf: (entry: Entry) => unknown;
  /** A single choice is saved at once, and taken back by choosing it again. */
  single: boolean;
  onSave: (selected: Entry[]) => void;
}

/** A choice that starts from what the caller holds and reaches the caller when it is saved. */
export function useChoice<Entry>({ selected, first = selected, idOf, single, onSave }: ChoiceOptions<Entry>) {
  const [draft, setDraft] = useState<Entry[]>();
  const [opened, setOpened] = useState(false);
  const pending = draft ?? (opened ? selected : first);

  const others = (entry: Entry) => pending.filter((other) => String(idOf(other)) !== String(idOf(entry)));
  const has = (entry: Entry) => others(entry).length < pending.length;
  const save = (entries = pending) => {
    // A second tap reaches the list while it slides away.
    if (!draft) return;
    setDraft(undefined);
    onSave(entries);
  };
  return {
    pending,
    has,
    save,
    isOpen: draft !== undefined,
    open: () => {
      setOpened(true);
      setDraft(selected);
    },
    close: () => setDraft(undefined),
    replace: setDraft,
    toggle: (entry: Entry) => {
      if (single) save(has(entry) ? [] : [entry]);
      else if (draft) setDraft(has(entry) ? others(entry) : [...pending, entry]);
    },
  };
}
