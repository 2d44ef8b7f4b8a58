import { Avatar } from "../../components/Avatar";
import { onSelectImage } from "../../components/base/pickAndUpload";
import { useUser } from "../../core/user";

interface UserPhotoProps {
  size: number;
  /** Shown in place of the user's own. */
  photo?: string;
  label: string;
  onPick: (photo: string) => void;
}

/** The user's photo; a tap lets them choose another one. */
export function UserPhoto({ size, photo, label, onPick }: UserPhotoProps) {
  const { user } = useUser();
  const pick = async () => {
    const address = await onSelectImage({ type: "galery", cropping: true, imageLocation: "profile" });
    if (address) onPick(address);
  };
  return (
    <Avatar
      initial
      title={user?.name}
      imageUrl={photo || user?.photo}
      size={size}
      color="primary"
      label={label}
      onPress={pick}
    />
  );
}
