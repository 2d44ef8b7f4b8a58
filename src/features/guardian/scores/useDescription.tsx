import { useState } from "react";
import { DescModal } from "./DescModal";
import type { ScoreRow } from "./sections";

/** `describe` opens a dialog with a row's description. The text stays while the dialog closes. */
export function useDescription() {
  const [visible, setVisible] = useState(false);
  const [content, setContent] = useState<string | null>();
  const describe = ({ desc }: ScoreRow) => {
    setContent(desc);
    setVisible(true);
  };
  return { describe, dialog: <DescModal {...{ visible, content }} onDismiss={() => setVisible(false)} /> };
}
