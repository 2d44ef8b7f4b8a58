import { StyleSheet, View } from "react-native";
import { PagedList } from "../../../components/list/PagedList";
import { Picture } from "../../../components/look/Picture";
import { Tap } from "../../../components/look/Tap";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { quoteList } from "../requests";

/** All pictures with a piece of advice, two in a row. */
export default ({ navigation }: ScreenProps) => (
  <Container>
    <PagedList
      query={quoteList()}
      numColumns={2}
      renderItem={({ item: { image }, index }) => (
        <View style={index % 2 ? styles.right : styles.left}>
          <Tap label={`Nasihat ${index + 1}`} onPress={() => navigation.navigate("image_detail", { data: { image } })}>
            <Picture source={image} label="" style={styles.picture} />
          </Tap>
        </View>
      )}
      emptyMessage="Tidak Ada Data"
      contentContainerStyle={{ padding: 8 }}
    />
  </Container>
);

const styles = StyleSheet.create({
  left: { paddingRight: 8 },
  right: { paddingLeft: 8 },
  picture: { width: "100%", aspectRatio: 1, borderRadius: 8, backgroundColor: "#F0F0F0" },
});
