import { StyleSheet, View } from "react-native";

interface BackdropProps {
  onPress?: () => void;
  testID?: string;
}

/** Takes the taps beside a window's content. No Pressable: a browser would hand it the focus that belongs to the content. */
export const Backdrop = ({ onPress, testID }: BackdropProps) => (
  <View
    testID={testID}
    style={StyleSheet.absoluteFill}
    onStartShouldSetResponder={() => true}
    onResponderRelease={() => onPress?.()}
  />
);
