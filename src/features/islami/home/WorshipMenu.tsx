import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { Picture } from "../../../components/look/Picture";
import { Tap } from "../../../components/look/Tap";
import { Box, Text } from "../../../core/theme";

interface WorshipMenuEntry {
  /** The name of the route that a tap opens. */
  alias: string;
  /** The address of a picture. */
  icon: string;
  name: string;
}

/** Menu entries as tiles, three to a row. */
export function WorshipMenu({ menuList }: { menuList: WorshipMenuEntry[] }) {
  const { navigate } = useNavigation<{ navigate: (route: string) => void }>();
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center">
      {menuList.map(({ alias, icon, name }) => (
        <Tap key={alias} onPress={() => navigate(alias)} style={styles.tile}>
          <Picture source={icon} label="" style={styles.picture} />
          <Text fontFamily="Asap-Medium" textAlign="center" style={styles.name}>
            {name}
          </Text>
        </Tap>
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  tile: { width: `${100 / 3}%`, alignItems: "center", paddingHorizontal: 10, paddingVertical: 25 },
  picture: { width: 60, height: 60 },
  name: { marginTop: 10 },
});
