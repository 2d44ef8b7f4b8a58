import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { type RouteName, returnTo } from "../../core/navigation";
import { Box } from "../../core/theme";
import type { ScreenProps } from "../page/routes";
import { CodeEntry } from "./CodeEntry";
import { LiveCamera } from "./LiveCamera";
import { cameraRationale } from "./pickAndUpload";

/** The route to which the code is returned, alone or in a record. */
type Params = RouteName | { screen: RouteName };

/** Reads the QR code of a pupil's card for another route. Only the first code counts. */
export default function ScanKartu({ route }: { route: Omit<ScreenProps["route"], "params"> & { params: Params } }) {
  const { params } = route;
  const done = useRef(false);
  const finish = (qrData: string) => {
    if (done.current) return;
    done.current = true;
    returnTo(typeof params === "string" ? params : params.screen, { qrData });
  };
  return (
    <Box flex={1} backgroundColor="black">
      <LiveCamera rationale={cameraRationale} codes={["qr"]} onCode={finish} style={StyleSheet.absoluteFill} />
      <View pointerEvents="none" style={styles.middle}>
        <View style={styles.frame} />
      </View>
      <CodeEntry onEnter={finish} />
    </Box>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: "center", justifyContent: "center" },
  frame: { width: 250, height: 250, borderWidth: 3, borderRadius: 16, borderColor: "white" },
});
