import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { ScreenProps } from "../../../components/page/routes";
import { Box } from "../../../core/theme";
import { RegisterSteps } from "../register/steps";

/** The registration as a screen. */
export default function Register({ route }: ScreenProps) {
  const { top } = useSafeAreaInsets();
  // In the profile's stack a header stands above it.
  const paddingTop = route.name === "register" ? top : 0;
  return (
    <Box flex={1} backgroundColor="white" style={{ paddingTop }}>
      <RegisterSteps />
    </Box>
  );
}
