import { useIsFocused } from "@react-navigation/native";
import type { ScreenProps } from "../../../components/page/routes";
import { showToast } from "../../../core/messages";
import { type RouteName, returnTo } from "../../../core/navigation";
import { PinQuestion } from "./PinQuestion";

/** The screen "PIN": asks for one and goes on with it to the route that its caller names. PinModal.tsx has the window. */
export default function PIN({ route, navigation }: ScreenProps<{ screen: RouteName }>) {
  const shown = useIsFocused();
  const next = (pin: string) => {
    // A second tap finds the cells empty, on the way out.
    if (!navigation.isFocused()) return;
    if (pin) returnTo(route.params.screen, { pin });
    else showToast("Harap masukkan PIN anda.");
  };
  return <PinQuestion loading={!shown} onPin={next} />;
}
