import { StyleSheet } from "react-native";
import { EmptyPicture } from "../../../assets/illustrations/emptyPicture";
import { Picture } from "../../../components/look/Picture";

/** A question's picture, or one that stands in for it. */
export const Poster = ({ address }: { address?: string | null }) =>
  address ? <Picture source={address} style={styles.poster} /> : <EmptyPicture style={styles.poster} />;

const styles = StyleSheet.create({ poster: { width: "100%", height: undefined, aspectRatio: 16 / 9 } });
