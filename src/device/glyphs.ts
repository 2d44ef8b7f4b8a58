import AntDesign from "./signs/AntDesign.json";
import Entypo from "./signs/Entypo.json";
import Feather from "./signs/Feather.json";
import FontAwesome5 from "./signs/FontAwesome5Free.json";
import Ionicons from "./signs/Ionicons.json";
import MaterialCommunityIcons from "./signs/MaterialCommunityIcons.json";
import MaterialIcons from "./signs/MaterialIcons.json";
import SimpleLineIcons from "./signs/SimpleLineIcons.json";

const letters = {
  AntDesign,
  Entypo,
  Feather,
  FontAwesome5,
  Ionicons,
  MaterialCommunityIcons,
  MaterialIcons,
  SimpleLineIcons,
} satisfies Record<string, Record<string, number>>;

export type GlyphFont = keyof typeof letters;

/**
 * The icon fonts. scripts/fonts.mjs makes them of the signs that the code names, anew before each start and test; while
 * developing, all signs are there.
 */
export const glyphFonts: Record<GlyphFont, string | number> = {
  AntDesign: require("./signs/AntDesign.ttf"),
  Entypo: require("./signs/Entypo.ttf"),
  Feather: require("./signs/Feather.ttf"),
  FontAwesome5: require("./signs/FontAwesome5_Solid.ttf"),
  Ionicons: require("./signs/Ionicons.ttf"),
  MaterialCommunityIcons: require("./signs/MaterialCommunityIcons.ttf"),
  MaterialIcons: require("./signs/MaterialIcons.ttf"),
  SimpleLineIcons: require("./signs/SimpleLineIcons.ttf"),
};

/** The letter that draws the sign in its font. */
export function glyphLetter(font: GlyphFont, name: string): string {
  const letter = (letters[font] as Record<string, number>)[name];
  return letter ? String.fromCodePoint(letter) : "?";
}
