import { useState } from "react";

/** For fields that open a list of choices: one of a screen's is open at a time. A choice closes it. */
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
