import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { Tap } from "./base/Tap";
import { Icons } from "./Icons";

/** Opens a screen of past entries. */
export function History({ screen }: { screen: string }) {
  const navigation = useNavigation<{ navigate: (route: string) => void }>();
  return (
    <Tap label="Riwayat" onPress={() => navigation.navigate(screen)} style={styles.button}>
      <Icons.MaterialIcons name="history" size={24} />
    </Tap>
  );
}

const styles = StyleSheet.create({ button: { paddingRight: 16 } });
