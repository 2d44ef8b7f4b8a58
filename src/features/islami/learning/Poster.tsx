import { StyleSheet, View } from "react-native";
import { EmptyPicture } from "../../../assets/illustrations/emptyPicture";
import { Picture } from "../../../components/look/Picture";

/** A question's picture, or a placeholder if it has none. */
export const Poster = ({ address }: { address?: string | null }) => (
  <View style={styles.poster}>
    {address ? (
      <Picture source={address} label="" style={StyleSheet.absoluteFill} />
    ) : (
      <EmptyPicture width="100%" height="100%" />
    )}
  </View>
);

const styles = StyleSheet.create({ poster: { width: "100%", aspectRatio: 16 / 9 } });
