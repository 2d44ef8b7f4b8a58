import { ScrollView } from "react-native";
import { HtmlText } from "../../../components/look/HtmlText";
import { Picture } from "../../../components/look/Picture";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { Text } from "../../../core/theme";
import { publishedAt } from "../events";
import type { ChannelEvent } from "../requests";
import { frame, YT } from "../YT";

/** An event with its video or picture above the text. */
export default function VideoDetail({ route }: ScreenProps<{ data: ChannelEvent }>) {
  const { data } = route.params;
  return (
    <Container>
      {data.video_id ? (
        <YT id={data.video_id} title={data.title} />
      ) : (
        !!data.image && <Picture source={data.image} label="" fit="contain" style={frame} />
      )}
      <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 16, paddingTop: 8 }}>
        <Text variant="title_1" accessibilityRole="header">
          {data.title}
        </Text>
        <Text variant="body_1" color="greyDark" marginVertical="s">
          {publishedAt(data)}
        </Text>
        <HtmlText html={data.description} />
      </ScrollView>
    </Container>
  );
}
