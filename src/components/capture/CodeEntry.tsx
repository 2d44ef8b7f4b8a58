export interface CodeEntryProps {
  /** The field's name, if the code isn't that of a card. */
  label?: string;
  onEnter: (code: string) => void;
}

/** Draws nothing on phones, which read codes with the camera. */
export const CodeEntry = (_: CodeEntryProps) => null;
