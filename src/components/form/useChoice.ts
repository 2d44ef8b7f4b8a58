import { useState } from "react";

interface ChoiceOptions<Entry> {
  /** The chosen entries, which the caller keeps. */
  selected: Entry[];
  /** The entries that count as chosen until the user first opens the list. */
  first?: Entry[];
  /** Two entries with the same id are the same, also if one id is a number and the other a text. */
  idOf: (entry: Entry) => unknown;
  /** The user can choose one entry. It is saved at once, and another tap on it takes it back. */
  single: boolean;
  onSave: (selected: Entry[]) => void;
}

/** The choice that a user makes in a list. The caller gets it when the user saves it. */
export function useChoice<Entry>({ selected, first = selected, idOf, single, onSave }: ChoiceOptions<Entry>) {
  const [draft, setDraft] = useState<Entry[]>();
  const [opened, setOpened] = useState(false);
  const pending = draft ?? (opened ? selected : first);

  const others = (entry: Entry) => pending.filter((other) => String(idOf(other)) !== String(idOf(entry)));
  const has = (entry: Entry) => others(entry).length < pending.length;
  const save = (entries = pending) => {
    // The list may get a second tap while it slides away after the first.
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
