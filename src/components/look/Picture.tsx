import { Image, type ImageContentFit, type ImageStyle } from "expo-image";
import { useState } from "react";
import type { StyleProp } from "react-native";

interface PictureProps {
  /** An address, or what `require` gives for a bundled picture. */
  source?: string | number | null;
  /** What it shows, for screen readers; empty where it only decorates. */
  label: string;
  fit?: ImageContentFit;
  /** As wide as its place and as high as its own proportions ask. */
  natural?: boolean;
  /** The radius in which it is blurred. */
  blur?: number;
  /** Draws all of it in one colour, such as a logo on a dark ground. */
  tint?: string;
  style?: StyleProp<ImageStyle>;
  onError?: () => void;
}

/** A picture; one from the network is kept on the device. */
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

/** Takes every picture that was kept off the device. */
export function forgetPictures(): void {
  const warn = (error: unknown) => console.warn("[pictures]", error);
  Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]).catch(warn);
}
