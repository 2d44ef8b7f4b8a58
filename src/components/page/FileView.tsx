import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Pdf from "../../device/pdf";
import { isPicture } from "../../helpers/files";
import { Picture } from "../look/Picture";
import { Failed } from "./Failed";
import { Loading } from "./Loading";

type State = "picture" | "document" | "shown" | "failed";

/** Shows a document or a photo. The address may not tell which of the two it is, so it is tried as a document first. */
export function FileView({ address }: { address: string }) {
  const first = isPicture(address) ? "picture" : "document";
  const [state, setState] = useState<State>(first);
  if (state === "failed") return <Failed onRetry={() => setState(first)} />;
  if (state === "picture")
    return (
      <Picture source={address} fit="contain" label="Foto" style={styles.fill} onError={() => setState("failed")} />
    );
  return (
    <View style={styles.fill}>
      <Loading loading={state === "document"} type="flat" />
      <Pdf address={address} onEnd={(shown) => setState(shown ? "shown" : "picture")} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
