import { StyleSheet, View } from "react-native";
import { firstTap } from "../look/firstTap";

interface BackdropProps {
  onPress?: () => void;
  testID?: string;
}

/** Takes the taps beside a window's content. A Pressable would take the browser's focus away from the content. */
export const Backdrop = ({ onPress, testID }: BackdropProps) => (
  <View
    testID={testID}
    style={StyleSheet.absoluteFill}
    onStartShouldSetResponder={() => true}
    onResponderRelease={firstTap(onPress)}
  />
);
