import { type ComponentType, useEffect, useState } from "react";
import { AccessibilityInfo, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { AnimationName } from "../../assets/animations";

export interface PlayerProps {
  name: AnimationName;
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

let Player: ComponentType<PlayerProps> | undefined;
/** What the last animation found, so that the next one is drawn at once. */
let wasStill: boolean | undefined;

/** The player and its documents are heavy, and load with the first animation. Its place stays empty until then. */
async function ready(): Promise<boolean> {
  const [player, still] = await Promise.all([import("./player"), AccessibilityInfo.isReduceMotionEnabled()]);
  Player = player.default;
  wasStill = still;
  return still;
}

export function Animation({ name, width, height, loop = true, style, label }: AnimationProps) {
  const [still, setStill] = useState(wasStill);
  useEffect(() => {
    let shown = true;
    ready().then(
      (value) => shown && setStill(value),
      () => {},
    );
    return () => {
      shown = false;
    };
  }, []);

  const spoken = label
    ? { accessible: true, role: "img" as const, "aria-label": label }
    : { "aria-hidden": true, importantForAccessibility: "no-hide-descendants" as const };
  return (
    <View {...spoken} style={[{ width, height }, height === undefined && styles.square, style]}>
      {Player && still !== undefined && <Player key={name} name={name} loop={loop} still={still} />}
    </View>
  );
}

// Gives way where the room is short.
const styles = StyleSheet.create({ square: { aspectRatio: 1, flexShrink: 1 } });
