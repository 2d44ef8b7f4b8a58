import { showToast } from "../../core/messages";
import { inks } from "../../core/theme";
import { copyText } from "../../device/clipboard";
import { Icons } from "./Icons";

interface CopyIconProps {
  value: string | number;
  /** The name of the value. The message after a tap begins with this name. */
  label: string;
  size?: number;
}

/** Copies a value to the clipboard, and tells the user so. */
export const copyValue = (value: string | number, label: string, message = `${label} tersalin!`) =>
  copyText(String(value)).then(
    () => showToast(message),
    () => showToast(`${label} tidak dapat disalin.`, { colorVariant: "danger" }),
  );

export function CopyIcon({ value, label, size = 18 }: CopyIconProps) {
  return (
    <Icons.Ionicons
      name="copy-outline"
      size={size}
      color={inks.primary}
      label={`Salin ${label}`}
      onPress={() => copyValue(value, label)}
    />
  );
}
