import { View } from "react-native";
import { green } from "../../core/oldStyles";

export const Separator = () => <View style={{ height: 3, backgroundColor: green.bar }} />;
