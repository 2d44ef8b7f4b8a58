import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { ScreenProps } from "../../../components/page/routes";
import { Box } from "../../../core/theme";
import { RegisterSteps } from "../register/steps";

/** The registration on a screen of its own. */
export default function Register({ route }: ScreenProps) {
  const { top } = useSafeAreaInsets();
  // In the profile's stack, a header above the screen already leaves room for the phone's status bar.
  const paddingTop = route.name === "register" ? top : 0;
  return (
    <Box flex={1} backgroundColor="white" style={{ paddingTop }}>
      <RegisterSteps />
    </Box>
  );
}
