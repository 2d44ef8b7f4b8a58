import { useState } from "react";
import { DescModal } from "./DescModal";
import type { ScoreRow } from "./sections";

/** The dialog for a row's description, and what opens it. The text stays while it closes. */
export function useDescription() {
  const [visible, setVisible] = useState(false);
  const [content, setContent] = useState<string | null>();
  const describe = ({ desc }: ScoreRow) => {
    setContent(desc);
    setVisible(true);
  };
  return { describe, dialog: <DescModal {...{ visible, content }} onDismiss={() => setVisible(false)} /> };
}
