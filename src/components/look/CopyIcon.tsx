import { showToast } from "../../core/messages";
import { inks } from "../../core/theme";
import { copyText } from "../../device/clipboard";
import { Icons } from "./Icons";

interface CopyIconProps {
  value: string | number;
  /** What the value is; the message that it was copied begins with it. */
  label: string;
  size?: number;
}

/** Puts a value on the clipboard and says so. */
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
