import { type ComponentType, useEffect, useState } from "react";
import { AccessibilityInfo, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { AnimationName } from "../../assets/animations";
import type { LottieDocument } from "../../assets/animations/lottie";

export interface PlayerProps {
  document: LottieDocument;
  loop: boolean;
  /** Shows one picture of the animation instead of playing it. */
  still: boolean;
}

interface AnimationProps {
  name: AnimationName;
  width: number | `${number}%`;
  /** By default the same as the width. */
  height?: number | `${number}%`;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Read out by screen readers. Without a label they skip the animation. */
  label?: string;
}

interface Scene extends Pick<PlayerProps, "document" | "still"> {
  Player: ComponentType<PlayerProps>;
}
/** The animations that have been shown before. They can be drawn at once. */
const played: Partial<Record<AnimationName, Scene>> = {};

/** The player is heavy and loads with the first animation. The animation's place stays empty until then. */
async function prepare(name: AnimationName): Promise<Scene> {
  const [player, { lottieAnimation }, still] = await Promise.all([
    import("./player"),
    import("../../assets/animations"),
    AccessibilityInfo.isReduceMotionEnabled(),
  ]);
  const scene = { Player: player.default, document: await lottieAnimation[name](), still };
  played[name] = scene;
  return scene;
}

export function Animation({ name, width, height, loop = true, style, label }: AnimationProps) {
  const [scene, setScene] = useState(played[name]);
  useEffect(() => {
    let shown = true;
    prepare(name).then(
      (found) => shown && setScene(found),
      () => {},
    );
    return () => {
      shown = false;
    };
  }, [name]);

  const spoken = label
    ? { accessible: true, role: "img" as const, "aria-label": label }
    : { "aria-hidden": true, importantForAccessibility: "no-hide-descendants" as const };
  return (
    <View {...spoken} style={[{ width, height }, height === undefined && styles.square, style]}>
      {scene && <scene.Player key={name} document={scene.document} loop={loop} still={scene.still} />}
    </View>
  );
}

// Without a given height the animation shrinks where there is little room.
const styles = StyleSheet.create({ square: { aspectRatio: 1, flexShrink: 1 } });
