interface CodeEntryProps {
  onEnter: (code: string) => void;
}

/** Phones have a camera to read codes with. */
export const CodeEntry = (_: CodeEntryProps) => null;
