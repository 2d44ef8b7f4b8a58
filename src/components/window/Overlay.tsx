import { CustomisableAlert } from "./CustomisableAlert";
import { Window, type WindowProps } from "./Window";

/** A window over the whole application. Whatever alert comes while it is open lies above it. */
export const Overlay = ({ children, ...window }: WindowProps) => (
  <Window {...window}>
    {children}
    {window.visible && <CustomisableAlert />}
  </Window>
);
