import { type RefObject, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useColumn } from "../../../core/screen";
import { Box } from "../../../core/theme";
import type { Profession } from "../../roles";
import { ProfessionItem } from "../../roles";

const PAGE = 4;

interface ProfessionPagerProps {
  data: Profession[];
  onChoose: (profession: Profession) => void;
  scrollRef: RefObject<ScrollView | null>;
}

/** The role cards, four on each page. */
export function ProfessionPager({ data, onChoose, scrollRef }: ProfessionPagerProps) {
  const { width } = useColumn();
  const [current, setCurrent] = useState(0);
  const pages = Array.from({ length: Math.ceil(data.length / PAGE) }, (_, page) =>
    data.slice(page * PAGE, (page + 1) * PAGE),
  );
  // `current` may be no page: it is negative while the user pulls past the start, and too high if there are fewer roles
  // now.
  const visiblePage = Math.max(0, Math.min(current, pages.length - 1));
  return (
    <>
      <ScrollView
        ref={scrollRef}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setCurrent(Math.ceil((nativeEvent.contentOffset.x - 32) / width))}
        onContentSizeChange={() => scrollRef.current?.scrollTo({ x: visiblePage * width, animated: false })}
      >
        {pages.map((cards) => (
          <View key={cards[0]?.id} style={[styles.page, { width }]}>
            {cards.map((card) => (
              <Box key={card.id} width="50%" paddingHorizontal="xs">
                <ProfessionItem data={card} onPress={() => onChoose(card)} />
              </Box>
            ))}
          </View>
        ))}
      </ScrollView>
      <Box flexDirection="row" justifyContent="center" marginTop="m" marginBottom="s">
        {pages.map((cards, page) => (
          <Box
            key={cards[0]?.id}
            testID="dot"
            style={styles.dot}
            backgroundColor={page === visiblePage ? "primary" : "primaryLightest"}
          />
        ))}
      </Box>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 8 },
  dot: { width: 12, height: 6, borderRadius: 8, marginHorizontal: 4 },
});
