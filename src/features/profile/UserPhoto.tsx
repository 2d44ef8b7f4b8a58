import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Avatar } from "../../components/look/Avatar";
import { useUser } from "../../core/user";

interface UserPhotoProps {
  size: number;
  /** A photo to show in place of the user's stored one. */
  photo?: string;
  label: string;
  /** Whether a new photo is being uploaded. */
  uploading: boolean;
  onPress: () => void;
}

/** The user's photo. A tap lets them choose another one. */
export function UserPhoto({ size, photo, label, uploading, onPress }: UserPhotoProps) {
  const { user } = useUser();
  return (
    <View>
      <Avatar
        initial
        title={user?.name}
        imageUrl={photo || user?.photo}
        size={size}
        color="primary"
        label={label}
        onPress={uploading ? undefined : onPress}
      />
      {uploading && (
        <ActivityIndicator
          size="large"
          color="white"
          accessibilityLabel="Memuat"
          style={[styles.veil, { borderRadius: size / 2 }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ veil: { ...StyleSheet.absoluteFill, backgroundColor: "#0006" } });
