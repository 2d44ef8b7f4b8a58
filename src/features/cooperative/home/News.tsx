import { Picture } from "../../../components/look/Picture";
import { Tap } from "../../../components/look/Tap";
import { navigate } from "../../../core/navigation";
import { useList } from "../../../core/queries";
import { Text } from "../../../core/theme";
import { formatDate } from "../../../helpers/dates";
import type { CoopNews } from "../records";
import { coopNews } from "../requests";
import { Strip } from "./Strip";

/** Opens the article among the application's own news in the home tab, whichever tab the cooperative is open in. */
const open = (params: CoopNews) =>
  navigate("main", { screen: "home", params: { screen: "news_detail", initial: false, params } });

export const News = () => (
  <Strip
    title="Berita Koperasi"
    read={useList({ ...coopNews(), loginedOnly: true })}
    renderItem={(item) => (
      <Tap key={`${item.created_on} ${item.title}`} onPress={() => open(item)} style={{ width: 200, gap: 4 }}>
        <Picture source={item.image} label="" style={{ width: "100%", height: 100, borderRadius: 8 }} />
        <Text variant="bold" numberOfLines={2}>
          {item.title}
        </Text>
        <Text variant="caption">{formatDate(item.created_on)}</Text>
      </Tap>
    )}
  />
);
