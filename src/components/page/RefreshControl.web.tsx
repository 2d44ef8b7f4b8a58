import { cloneElement, type ReactElement, useEffect, useRef, useState } from "react";
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { inks, useTheme } from "../../core/theme";
import { Icons } from "../look/Icons";
import { raised } from "../look/raised";
import { Tap } from "../look/Tap";

type Styled = { style?: StyleProp<ViewStyle> };

interface RefreshControlProps extends Styled {
  refreshing: boolean;
  onRefresh?: () => void;
  /** For pages without a header: from the top, where phones show that they load. */
  progressViewOffset?: number;
  /** This and the style come from the scroll view, which draws itself inside its control. */
  children?: ReactElement<Styled>;
}

/** Browsers can't pull a page down, so a button over its lower corner, or in the place of a header, does the same. */
export function RefreshControl({ refreshing, onRefresh, progressViewOffset, style, children }: RefreshControlProps) {
  const { colors } = useTheme();
  const onTop = progressViewOffset !== undefined;
  const frame = useRef<View>(null);
  const [away, setAway] = useState(false);

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    let last = 0;
    const follow = ({ target }: Event) => {
      const page = element.firstElementChild;
      if (!page || target !== page || Math.abs(page.scrollTop - last) < 4) return;
      setAway(page.scrollTop > (onTop ? 8 : last));
      last = page.scrollTop;
    };
    // A scroll event doesn't rise from the page to its frame, but passes it on the way down.
    element.addEventListener("scroll", follow, { capture: true, passive: true });
    return () => element.removeEventListener("scroll", follow, { capture: true });
  }, [onTop]);

  return (
    <View ref={frame} style={style}>
      {children && cloneElement(children, { style: [children.props.style, styles.page] })}
      <Tap
        label="Muat ulang"
        disabled={refreshing}
        onPress={onRefresh}
        onFocus={() => setAway(false)}
        style={[
          styles.button,
          raised(2),
          onTop ? [styles.onTop, { top: progressViewOffset + 14 }] : styles.below,
          away && !refreshing && styles.away,
        ]}
      >
        {refreshing ? (
          <ActivityIndicator size="small" color={inks.primary} />
        ) : (
          <Icons.Ionicons name="refresh" size={20} color={colors.greyText} />
        )}
      </Tap>
    </View>
  );
}

const motion = { transitionProperty: "opacity, transform", transitionDuration: "200ms" } as ViewStyle;

const styles = StyleSheet.create({
  // The last row can be scrolled clear of the button.
  page: { paddingBottom: 56 },
  button: {
    ...motion,
    position: "absolute",
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "white",
  },
  below: { left: 16, bottom: 12 },
  onTop: { alignSelf: "center" },
  away: { opacity: 0, transform: [{ translateY: 24 }], pointerEvents: "none" },
});
