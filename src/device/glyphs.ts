import Feather from "@expo/vector-icons/Feather";
import Ionicons from "@expo/vector-icons/Ionicons";
import { type FontSource, loadAsync } from "expo-font";
import type { ComponentType } from "react";
import type { TextProps } from "react-native";

export interface Glyph extends TextProps {
  name: string;
  size?: number;
  color?: string;
}

type GlyphSet = ComponentType<Glyph> & { font: Record<string, FontSource> };

/** Answers once the font can draw, so that no glyph comes up as an empty square. */
async function withFont(module: Promise<{ default: unknown }>): Promise<ComponentType<Glyph>> {
  const set = (await module).default as GlyphSet;
  await loadAsync(set.font);
  return set;
}

/** The icon fonts that can draw. The two that most screens use are fetched along with the script. */
export const glyphs: Record<string, ComponentType<Glyph>> = {
  Ionicons: Ionicons as unknown as GlyphSet,
  Feather: Feather as unknown as GlyphSet,
};
loadAsync({ ...Ionicons.font, ...Feather.font }).catch(() => {});

/** The other fonts, which come with name tables of up to 200 KB, load with their first glyph. */
export const loadGlyphs: Record<string, () => Promise<ComponentType<Glyph>>> = {
  AntDesign: () => withFont(import("@expo/vector-icons/AntDesign")),
  MaterialCommunityIcons: () => withFont(import("@expo/vector-icons/MaterialCommunityIcons")),
  MaterialIcons: () => withFont(import("@expo/vector-icons/MaterialIcons")),
  Entypo: () => withFont(import("@expo/vector-icons/Entypo")),
  SimpleLineIcons: () => withFont(import("@expo/vector-icons/SimpleLineIcons")),
  FontAwesome5: () => withFont(import("@expo/vector-icons/FontAwesome5")),
};
