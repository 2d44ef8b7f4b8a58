import { StyleSheet } from "react-native";
import { Carousel } from "../../../components/look/Carousel";
import { Picture } from "../../../components/look/Picture";
import { Tap } from "../../../components/look/Tap";
import { FeatureTitle } from "../../../components/page/FeatureTitle";
import { navigate } from "../../../core/navigation";
import { useList } from "../../../core/queries";
import { useColumn } from "../../../core/screen";
import { Box } from "../../../core/theme";
import { banners } from "../requests";

/** The institution's promotions. A tap on a picture opens that promotion as an article. */
export function Banner() {
  const { width } = useColumn();
  const { data = [] } = useList({ ...banners(), showError: false });
  if (!data.length) return null;
  return (
    <Box paddingHorizontal="m" paddingBottom="m">
      <FeatureTitle title="Program" />
      <Carousel
        autoplay
        height={(width - 32) / 3}
        data={data}
        renderItem={({ image, name: title, description: content }) => (
          <Tap label={title} onPress={() => navigate("news_detail", { image, title, content })} style={styles.page}>
            <Picture source={image} label="" style={styles.picture} />
          </Tap>
        )}
      />
    </Box>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, picture: { flex: 1, borderRadius: 8 } });
