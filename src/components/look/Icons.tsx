import { Text, type TextProps } from "react-native";
import { type GlyphFont, glyphLetter, type IconName } from "../../device/glyphs";
import { Tap } from "./Tap";

export type { IconName };

interface Glyph<Font extends GlyphFont> extends TextProps {
  name: IconName<Font>;
  size?: number;
  color?: string;
}

/** An icon that the user can tap needs a label for screen readers. They skip the other icons, which only decorate. */
export type IconProps<Font extends GlyphFont = GlyphFont> = Glyph<Font> &
  (
    | { onPress?: undefined; label?: undefined; repeats?: undefined }
    | { onPress: () => void; label: string; repeats?: boolean }
  );

const iconsOf =
  <Font extends GlyphFont>(font: Font) =>
  ({ name, size = 12, color, style, onPress, label, repeats, ...text }: IconProps<Font>) => {
    const shape = { fontFamily: font, fontWeight: "normal", fontStyle: "normal" } as const;
    const drawn = (
      <Text
        allowFontScaling={false}
        selectable={false}
        {...text}
        style={[{ fontSize: size, color }, style, shape]}
        aria-hidden
      >
        {glyphLetter(font, name)}
      </Text>
    );
    return onPress ? (
      <Tap onPress={onPress} label={label} repeats={repeats} hitSlop={12}>
        {drawn}
      </Tap>
    ) : (
      drawn
    );
  };

/** One component for each icon font, as in `<Icons.Ionicons name="close" size={24} />`. */
export const Icons = {
  Ionicons: iconsOf("Ionicons"),
  Feather: iconsOf("Feather"),
  AntDesign: iconsOf("AntDesign"),
  MaterialCommunityIcons: iconsOf("MaterialCommunityIcons"),
  MaterialIcons: iconsOf("MaterialIcons"),
  Entypo: iconsOf("Entypo"),
  SimpleLineIcons: iconsOf("SimpleLineIcons"),
  FontAwesome5: iconsOf("FontAwesome5"),
};
