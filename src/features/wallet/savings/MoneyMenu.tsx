import { StyleSheet } from "react-native";
import { WalletIcons } from "../../../assets/icons/wallet";
import { Tap } from "../../../components/look/Tap";
import { navigate } from "../../../core/navigation";
import { isOne } from "../../../core/roles";
import { Box, Text } from "../../../core/theme";
import { onBlocked, useUser } from "../../../core/user";

/** What the user can do with the money of an account. */
export function MoneyMenu({ account_no }: { account_no: string }) {
  const { user } = useUser();
  const items = [
    {
      title: "Setor",
      icon: WalletIcons.tarik_circle,
      onPress: () => navigate("Sumber Dana", { method: {}, account_no }),
    },
    { title: "Transfer", icon: WalletIcons.setor_circle, onPress: () => navigate("Pilih Tujuan", { dest: {} }) },
    {
      title: "Bayar",
      icon: WalletIcons.bayar,
      onPress: () => (isOne(user?.moneyout_blocked) ? onBlocked() : navigate("payment")),
    },
    // `pop` goes back to that tab's first page, if this wallet is itself open in that tab, over the page.
    {
      title: "Loket",
      icon: WalletIcons.loket_circle,
      onPress: () => navigate("loket", { screen: "loketpage", pop: true }),
    },
  ];
  return (
    <Box flexDirection="row" paddingHorizontal="m" paddingBottom="m">
      {items.map(({ title, icon: Icon, onPress }) => (
        <Tap key={title} onPress={onPress} style={styles.item}>
          <Icon width={48} height={48} />
          <Text variant="smallbold" textAlign="center">
            {title}
          </Text>
        </Tap>
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({ item: { flex: 1, alignItems: "center", gap: 4 } });
