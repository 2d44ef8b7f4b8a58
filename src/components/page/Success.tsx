import { ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Box, Text } from "../../core/theme";
import { Animation } from "../look/Animation";
import { Button } from "../look/Button";

interface SuccessProps {
  text?: string;
  buttonText: string;
  buttonPress: () => void;
}

/** A page that says that something has worked, with a button that leads on. */
export function Success({ text, buttonText, buttonPress }: SuccessProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Box flex={1} backgroundColor="white">
      <ScrollView contentContainerStyle={[styles.page, { paddingTop: top }]}>
        <Animation name="success" width="100%" />
        <Text fontFamily="Asap-SemiBold" fontSize={20} accessibilityRole="header" style={styles.heading}>
          Sukses!
        </Text>
        <Text fontFamily="Asap-Medium" fontSize={15} lineHeight={24} textAlign="center">
          {text}
        </Text>
      </ScrollView>
      <Box style={{ paddingHorizontal: 26, paddingBottom: 10 + bottom }}>
        <Button label={buttonText} onPress={buttonPress} />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: "center", paddingHorizontal: 20, paddingBottom: 20 },
  heading: { marginTop: 30 },
});
