import { useEffect, useState } from "react";
import { View } from "react-native";
import { type Glyph, glyphs, loadGlyphs } from "../../device/glyphs";
import { Tap } from "./Tap";

/** A glyph that does something needs a label for screen readers; the others are decoration and hidden from them. */
export type IconProps = Glyph & ({ onPress?: undefined; label?: undefined } | { onPress: () => void; label: string });

function Icon({ family, onPress, label, size = 12, ...glyph }: IconProps & { family: string }) {
  const [, redraw] = useState(false);
  useEffect(() => {
    if (glyphs[family]) return;
    loadGlyphs[family]?.().then(
      (set) => {
        glyphs[family] = set;
        redraw(true);
      },
      () => {}, // tried again with the next glyph
    );
  }, [family]);

  const Ready = glyphs[family];
  const drawn = Ready ? (
    <Ready size={size} {...glyph} aria-hidden />
  ) : (
    <View style={[{ width: size, height: size }, glyph.style]} />
  );
  return onPress ? (
    <Tap onPress={onPress} label={label} hitSlop={12}>
      {drawn}
    </Tap>
  ) : (
    drawn
  );
}

/** One glyph component for each icon font, as in `<Icons.Ionicons name="close" size={24} />`. */
export const Icons = {
  Ionicons: (props: IconProps) => <Icon family="Ionicons" {...props} />,
  Feather: (props: IconProps) => <Icon family="Feather" {...props} />,
  AntDesign: (props: IconProps) => <Icon family="AntDesign" {...props} />,
  MaterialCommunityIcons: (props: IconProps) => <Icon family="MaterialCommunityIcons" {...props} />,
  MaterialIcons: (props: IconProps) => <Icon family="MaterialIcons" {...props} />,
  Entypo: (props: IconProps) => <Icon family="Entypo" {...props} />,
  SimpleLineIcons: (props: IconProps) => <Icon family="SimpleLineIcons" {...props} />,
  FontAwesome5: (props: IconProps) => <Icon family="FontAwesome5" {...props} />,
};
