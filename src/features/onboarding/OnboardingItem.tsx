import { Animated, ScrollView, StyleSheet } from "react-native";
import { Picture } from "../../components/look/Picture";
import { TEXT_GROWTH, useColumn } from "../../core/screen";
import { Text } from "../../core/theme";
import { inkOn } from "../../helpers/colour";
import { BackGroundColors, ImageContainerBackgroundColors, type Slide } from "./data";
import { aroundPage, colorsAlong, type Pages } from "./swipe";

interface OnboardingItemProps {
  item: Slide;
  index: number;
  /** How far the slides are scrolled: 1 on the second slide. */
  anim: Pages;
}

/** One slide. While the user swipes it away, its picture moves down and its texts fade. */
export function OnboardingItem({ item, index, anim }: OnboardingItemProps) {
  const { width, height } = useColumn();
  const ink = inkOn(BackGroundColors[index] ?? "");
  // With larger text there is less room for the picture.
  const disc = Math.min(0.65 * width, 0.3 * height) / TEXT_GROWTH;
  const shift = aroundPage(anim, index, [200, 0, 200]);
  const text = { opacity: aroundPage(anim, index, [0, 1, 0]), translateY: aroundPage(anim, index, [80, 0, 80]) };
  return (
    <ScrollView
      style={{ width }}
      contentContainerStyle={[styles.content, { paddingTop: height / 11, gap: height / 28 }]}
      showsVerticalScrollIndicator={false}
    >
      <Animated.View
        style={[styles.disc, { width: disc, backgroundColor: colorsAlong(anim, ImageContainerBackgroundColors) }]}
      >
        <Animated.View style={[styles.picture, { transform: [{ translateY: shift }, { scale: item.imageScale }] }]}>
          <Picture source={item.image} label="" fit="contain" style={styles.fill} />
        </Animated.View>
      </Animated.View>
      <Animated.View style={[styles.texts, { opacity: text.opacity, transform: [{ translateY: text.translateY }] }]}>
        <Text variant="hero" color={ink} textAlign="center" marginBottom="m" accessibilityRole="header">
          {item.title}
        </Text>
        <Text variant="body_1" color={ink} textAlign="center">
          {item.description}
        </Text>
      </Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  disc: {
    aspectRatio: 1,
    borderRadius: 500,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
  },
  picture: { width: "60%", height: "60%" },
  fill: { flex: 1 },
  texts: { width: "95%" },
});
