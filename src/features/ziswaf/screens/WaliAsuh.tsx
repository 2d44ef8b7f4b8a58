import { StyleSheet } from "react-native";
import { WholeList } from "../../../components/list/WholeList";
import { Picture } from "../../../components/look/Picture";
import { Tap } from "../../../components/look/Tap";
import { Container } from "../../../components/page/Container";
import { navigate } from "../../../core/navigation";
import { useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import type { DonationCampaign } from "../../../helpers/campaign";
import { toMoney } from "../../../helpers/money";
import { withDashes } from "../../../helpers/text";
import { fosterPackages } from "../requests";

/** The packages with which users support a child. */
export default function WaliAsuh() {
  const read = useList(fosterPackages());
  return (
    <Container>
      <Box padding="m">
        <Text variant="title_1" accessibilityRole="header">
          Pilih paket donasi Anda
        </Text>
      </Box>
      <WholeList
        read={read}
        numColumns={2}
        emptyMessage="Tidak ada Donasi."
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <Package {...item} />}
      />
    </Container>
  );
}

function Package({ id, name, cover_image, slot_value }: DonationCampaign) {
  const open = () =>
    navigate("donation_slot", { id, text: name, slot_value: String(slot_value || 0), isWaliAsuh: true });
  return (
    <Tap label={withDashes`${name}, ${toMoney(slot_value)}`} onPress={open} style={styles.tile}>
      <Picture source={cover_image} label="" blur={6} style={StyleSheet.absoluteFill} />
      <Box style={styles.strip}>
        <Text variant="bold" color="white" textAlign="center">
          {toMoney(slot_value)}
        </Text>
      </Box>
    </Tap>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 8 },
  tile: { aspectRatio: 1, marginHorizontal: 8, borderRadius: 12, overflow: "hidden", justifyContent: "flex-end" },
  strip: { padding: 8, backgroundColor: "rgba(0, 0, 0, 0.6)" },
});
