import { StyleSheet } from "react-native";
import { Tap } from "../../components/look/Tap";
import { Text } from "../../core/theme";
import { Cover } from "./Cover";
import { openEvent, publishedAt } from "./events";
import type { ChannelEvent } from "./requests";

/** An event as a card in a row that scrolls sideways. */
export const EventItem = ({ data, width }: { data: ChannelEvent; width: number }) => (
  <Tap onPress={() => openEvent(data)} style={[styles.card, { width }]}>
    <Cover event={data} play={24} style={styles.cover} />
    <Text variant="bold" numberOfLines={3} marginTop="s">
      {data.title}
    </Text>
    <Text variant="overline" color="greyDark" marginTop="s">
      {publishedAt(data)}
    </Text>
    <Text variant="smallbold">{data.channel_name}</Text>
  </Tap>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: 4, backgroundColor: "white" },
  cover: { width: "100%", aspectRatio: 16 / 9, borderRadius: 8 },
});
