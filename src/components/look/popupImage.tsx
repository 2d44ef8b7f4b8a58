import { useEffect, useState } from "react";
import { Animated, StatusBar, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { closeAlert, showAlert } from "../../core/messages";
import { useColumn } from "../../core/screen";
import { Icons } from "./Icons";
import { useNativeDriver } from "./nativeDriver";
import { Picture } from "./Picture";

/** Shows a picture over the whole screen, with a button to turn it. */
export const popupImage = (uri: string) =>
  showAlert({
    alertType: "custom",
    customAlert: <Viewer key={Date.now()} uri={uri} />,
    dismissable: true,
    animationIn: "slideInUp",
    animationOut: "slideOutDown",
  });

function Viewer({ uri }: { uri: string }) {
  const [turns, setTurns] = useState(0);
  const [angle] = useState(() => new Animated.Value(0));
  const { top } = useSafeAreaInsets();
  const column = useColumn();
  useEffect(() => {
    Animated.timing(angle, { toValue: turns, duration: 250, useNativeDriver }).start();
  }, [turns, angle]);
  const rotate = angle.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "90deg"] });
  // After a quarter turn the picture is as wide as the window is high.
  const [width, height] = [column.width, column.height - 40];
  const size = turns % 2 ? { width: height, height: width } : { width, height };
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <View style={[styles.bar, { paddingTop: top + 16 }]}>
        <Icons.Ionicons name="close" size={40} color="white" label="Tutup" onPress={closeAlert} />
        <Icons.Ionicons name="reload" size={40} color="white" label="Putar" onPress={() => setTurns(turns + 1)} />
      </View>
      <Animated.View style={[size, { transform: [{ rotate }] }]}>
        <Picture source={uri} fit="contain" label="Foto" style={styles.fill} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignSelf: "stretch",
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    backgroundColor: "black",
  },
  bar: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: "row",
    justifyContent: "space-between",
    padding: 16,
  },
  fill: { flex: 1, borderRadius: 6 },
});
