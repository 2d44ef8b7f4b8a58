import { StyleSheet } from "react-native";
import { Icons } from "../../components/look/Icons";
import { Tap } from "../../components/look/Tap";
import { navigate } from "../../core/navigation";

/** Opens the alumni directory. */
export const SearchButton = () => (
  <Tap label="Cari Alumni" onPress={() => navigate("list")} style={styles.button}>
    <Icons.Feather name="search" size={24} />
  </Tap>
);

const styles = StyleSheet.create({ button: { padding: 12 } });
