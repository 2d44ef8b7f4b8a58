import { View } from "react-native";

export const Gap = (size: { height?: number; width?: number }) => <View style={size} />;
