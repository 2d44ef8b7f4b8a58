import type AllAntDesign from "@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/AntDesign.json";
import type AllEntypo from "@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/Entypo.json";
import type AllFeather from "@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/Feather.json";
import type AllFontAwesome5 from "@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome5Free.json";
import type AllIonicons from "@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/Ionicons.json";
import type AllMaterialCommunityIcons from "@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialCommunityIcons.json";
import type AllMaterialIcons from "@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialIcons.json";
import type AllSimpleLineIcons from "@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/SimpleLineIcons.json";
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

/** All icons that the fonts' makers offer. The fonts in ./signs only have those that the code has used so far. */
interface Offered {
  AntDesign: typeof AllAntDesign;
  Entypo: typeof AllEntypo;
  Feather: typeof AllFeather;
  FontAwesome5: typeof AllFontAwesome5;
  Ionicons: typeof AllIonicons;
  MaterialCommunityIcons: typeof AllMaterialCommunityIcons;
  MaterialIcons: typeof AllMaterialIcons;
  SimpleLineIcons: typeof AllSimpleLineIcons;
}

export type GlyphFont = keyof Offered;
/** The names of a font's icons. */
export type IconName<Font extends GlyphFont = GlyphFont> = { [One in Font]: keyof Offered[One] & string }[Font];

/**
 * The icon fonts. scripts/fonts.mjs makes them anew before each start and test, with only those icons that the code
 * names. During development they have all icons.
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

/** The letter that the font draws as this icon. */
export function glyphLetter(font: GlyphFont, name: string): string {
  const letter = (letters[font] as Record<string, number>)[name];
  return letter ? String.fromCodePoint(letter) : "?";
}
