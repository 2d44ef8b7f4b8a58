import type { BoxProps } from "@shopify/restyle";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { IslamicMenuIcons } from "../../assets/icons/islamic";
import { TEXT_GROWTH } from "../../core/screen";
import { Box, type Color, Text, type Theme } from "../../core/theme";
import { Tap } from "./Tap";

interface MenuItemProps {
  title: string;
  icon?: ReactNode;
  /** The name of an icon from the Islamic menu, if there is no `icon`. */
  iconName?: keyof typeof IslamicMenuIcons;
  color?: Color;
  disabled?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  containerStyle?: BoxProps<Theme>;
}

/** A round tile of a menu, four to a row. */
export function MenuItem({ title, icon, iconName, color = "primary", disabled, ...props }: MenuItemProps) {
  const { containerStyle = { marginBottom: "m" }, onPress, onLongPress } = props;
  const Drawing = iconName && IslamicMenuIcons[iconName];
  return (
    <Box width="25%" {...containerStyle}>
      <Tap dim={1} style={styles.tile} {...{ disabled, onPress, onLongPress }}>
        <Box style={styles.circle} backgroundColor={color}>
          <View>{icon ?? (Drawing && <Drawing />)}</View>
          {disabled && <View style={styles.shade} />}
        </Box>
        <Text variant="caption" textAlign="center" marginTop="xs" maxFontSizeMultiplier={1.2} style={styles.title}>
          {title}
        </Text>
      </Tap>
    </Box>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: "center" },
  circle: { width: 45, height: 45, borderRadius: 22.5, alignItems: "center", justifyContent: "center" },
  // Enlarged text needs the whole width for its longest words.
  title: { marginHorizontal: TEXT_GROWTH > 1 ? 0 : 8 },
  shade: { ...StyleSheet.absoluteFill, borderRadius: 22.5, backgroundColor: "black", opacity: 0.6 },
});
