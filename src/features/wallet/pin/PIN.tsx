import { useIsFocused } from "@react-navigation/native";
import type { ScreenProps } from "../../../components/page/routes";
import { showToast } from "../../../core/messages";
import { type RouteName, returnTo } from "../../../core/navigation";
import { PinQuestion } from "./PinQuestion";

/**
 * The screen that asks for a PIN, and hands it to the open route `screen`. The window that does so is in PinModal.tsx.
 */
export default function PIN({ route, navigation }: ScreenProps<{ screen: RouteName }>) {
  const shown = useIsFocused();
  const next = (pin: string) => {
    // A second tap may come while the screen closes. The cells are empty by then.
    if (!navigation.isFocused()) return;
    if (pin) returnTo(route.params.screen, { pin });
    else showToast("Harap masukkan PIN anda.");
  };
  return <PinQuestion loading={!shown} onPin={next} />;
}
