export { StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from "react-native";
