import { Image, type ImageContentFit, type ImageStyle } from "expo-image";
import { useState } from "react";
import type { StyleProp } from "react-native";

interface PictureProps {
  /** An address, or what `require` gives for a bundled picture. */
  source?: string | number | null;
  /** What the picture shows, for screen readers. Empty if the picture only decorates. */
  label: string;
  fit?: ImageContentFit;
  /** Makes the picture as wide as its parent, with the height that its own proportions give. */
  natural?: boolean;
  /** How much the picture is blurred, as a radius. */
  blur?: number;
  /** Draws the whole picture in one colour, such as a logo on a dark background. */
  tint?: string;
  style?: StyleProp<ImageStyle>;
  onError?: () => void;
}

/** A picture. If it comes from the network, the device keeps a copy. */
export function Picture({ source, label, fit = "cover", natural, blur, tint, style, onError }: PictureProps) {
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  return (
    <Image
      source={source}
      contentFit={fit}
      blurRadius={blur}
      tintColor={tint}
      cachePolicy="disk"
      transition={150}
      accessible={!!label}
      accessibilityLabel={label}
      style={[natural && { width: "100%", aspectRatio }, style]}
      onLoad={natural ? ({ source: { width, height } }) => setAspectRatio(width / height || 1) : undefined}
      onError={onError}
    />
  );
}

/** Deletes the copies of all pictures that the device has kept. */
export function forgetPictures(): void {
  const warn = (error: unknown) => console.warn("[pictures]", error);
  Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]).catch(warn);
}
