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
  /** As high as it is wide without one. */
  height?: number | `${number}%`;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What screen readers say; without it they pass the picture over. */
  label?: string;
}

interface Scene extends Pick<PlayerProps, "document" | "still"> {
  Player: ComponentType<PlayerProps>;
}
/** What has been played, so that it is drawn at once the next time. */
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

// Gives way where the room is short.
const styles = StyleSheet.create({ square: { aspectRatio: 1, flexShrink: 1 } });
