import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import type { PlainRoute } from "../../core/navigation";
import { Icons } from "../look/Icons";
import { Tap } from "../look/Tap";

/** The icon in a header that opens a screen of past entries. */
export function History({ screen }: { screen: PlainRoute }) {
  const navigation = useNavigation<{ navigate: (route: PlainRoute) => void }>();
  return (
    <Tap label="Riwayat" onPress={() => navigation.navigate(screen)} style={styles.button}>
      <Icons.MaterialIcons name="history" size={24} />
    </Tap>
  );
}

const styles = StyleSheet.create({ button: { paddingRight: 16 } });
