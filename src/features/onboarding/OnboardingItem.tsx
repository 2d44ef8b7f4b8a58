import { Animated, ScrollView, StyleSheet } from "react-native";
import { Picture } from "../../components/look/Picture";
import { SCREEN_WIDTH, TEXT_GROWTH } from "../../core/screen";
import { Text } from "../../core/theme";
import { ImageContainerBackgroundColors, type Slide } from "./data";
import { aroundPage, colorsAlong } from "./swipe";

interface OnboardingItemProps {
  item: Slide;
  index: number;
  /** How far the pages are scrolled. */
  anim: Animated.Value;
}

/** One slide: its picture sinks and its texts fade as it leaves. */
export function OnboardingItem({ item, index, anim }: OnboardingItemProps) {
  const shift = aroundPage(anim, index, [200, 0, 200]);
  const text = { opacity: aroundPage(anim, index, [0, 1, 0]), translateY: aroundPage(anim, index, [80, 0, 80]) };
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <Animated.View style={[styles.disc, { backgroundColor: colorsAlong(anim, ImageContainerBackgroundColors) }]}>
        <Animated.View style={{ transform: [{ translateY: shift }, { scale: item.imageScale }] }}>
          <Picture source={item.image} fit="contain" style={styles.picture} />
        </Animated.View>
      </Animated.View>
      <Animated.View style={[styles.texts, { opacity: text.opacity, transform: [{ translateY: text.translateY }] }]}>
        <Text
          variant="hero"
          color="white"
          textAlign="center"
          marginBottom="m"
          style={styles.text}
          accessibilityRole="header"
        >
          {item.title}
        </Text>
        <Text variant="body_1" color="white" textAlign="center" style={styles.text}>
          {item.description}
        </Text>
      </Animated.View>
    </ScrollView>
  );
}

/** Larger text takes its room from the picture. */
const disc = (SCREEN_WIDTH * 0.65) / TEXT_GROWTH;
const picture = disc * 0.6;

const styles = StyleSheet.create({
  page: { width: SCREEN_WIDTH },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingTop: 75 },
  disc: {
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
    marginBottom: 30,
  },
  picture: { width: picture, height: picture },
  texts: { width: "95%" },
  // White alone is hard to read on the yellow slides.
  text: { textShadowColor: "rgba(0, 0, 0, 0.45)", textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 3 },
});
