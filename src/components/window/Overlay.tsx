import { CustomisableAlert } from "./CustomisableAlert";
import { Window, type WindowProps } from "./Window";

/** A window over the whole application. Alerts that come while it is open lie above it. */
export const Overlay = ({ children, ...window }: WindowProps) => (
  <Window {...window}>
    {children}
    {window.visible && <CustomisableAlert />}
  </Window>
);
