export interface CodeEntryProps {
  /** Of a code that isn't a card's. */
  label?: string;
  onEnter: (code: string) => void;
}

/** Phones have a camera to read codes with. */
export const CodeEntry = (_: CodeEntryProps) => null;
