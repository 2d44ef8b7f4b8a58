import { StyleSheet } from "react-native";
import { raised } from "../../components/look/raised";
import { Tap } from "../../components/look/Tap";
import { Box, Text } from "../../core/theme";
import { useClock } from "../../core/useClock";
import { collectedShare, type DonationCampaign, daysLeft } from "../../helpers/campaign";
import { toMoney } from "../../helpers/money";
import { CampaignPicture } from "./campaign/CampaignPicture";

/** A campaign as a large card with three figures. */
export function DonationItem({ item, onPress }: { item: DonationCampaign; onPress: () => void }) {
  const share = collectedShare(item);
  const days = useClock(() => daysLeft(item));
  const figures = [
    ["Dana Terkumpul", toMoney(item.balance)],
    ["Persentase Terkumpul", share === undefined ? "-" : share < 100 ? `${share.toFixed(2)} %` : "100%"],
    ["Batas Waktu", days ? `${days} Hari` : "-"],
  ];
  return (
    <Tap onPress={onPress} style={styles.card}>
      <CampaignPicture source={item.img_1} ratio={2} style={styles.picture} />
      <Box padding="m">
        <Text variant="bigbold" marginBottom="s" allowFontScaling={false}>
          {item.name}
        </Text>
        <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap="s">
          {figures.map(([caption, value]) => (
            <Box key={caption}>
              <Text variant="small" allowFontScaling={false}>
                {caption}
              </Text>
              <Text variant="bigbold" allowFontScaling={false} color="green">
                {value}
              </Text>
            </Box>
          ))}
        </Box>
      </Box>
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, backgroundColor: "white", ...raised(3) },
  picture: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
