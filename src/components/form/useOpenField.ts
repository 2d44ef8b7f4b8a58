import { useState } from "react";

/** For a screen with several `SelectField`s: keeps only one open at a time, and closes it when the user has chosen. */
export function useOpenField() {
  const [opened, setOpened] = useState("");
  return <Option>(label: string, onChoose: (option: Option) => void) => ({
    label,
    open: opened === label,
    onToggle: () => setOpened(opened === label ? "" : label),
    onChoose: (option: Option) => {
      onChoose(option);
      setOpened("");
    },
  });
}
