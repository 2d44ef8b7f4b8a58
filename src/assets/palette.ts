/** The colours of all pictures. Most come as a pair: the side in the light, and the side in the shade ("Dark"). */
export const palette = {
  green: "#009340",
  greenDark: "#006c3a",
  greenLight: "#00a156",
  gold: "#fed400",
  goldDark: "#d3ae00",
  sky: "#DDF7FF",
  lavender: "#f2f1f6",
  lavenderDark: "#e2deeb",
  paper: "#eeebf3",
  paperDark: "#d9d6e5",
  white: "#ffffff",
  skin: "#fbddc6",
  skinDark: "#f6ccae",
  hair: "#595857",
  hairDark: "#3f3b3a",
  slate: "#5f6874",
  slateDark: "#4b5560",
  red: "#e94f60",
  redDark: "#db3b4c",
  blue: "#4a9fd8",
  blueDark: "#2f7fb8",
  leaf: "#b6d562",
  leafLight: "#e7efb8",
  wood: "#c98a4b",
  woodDark: "#a86f37",
} as const;

/** A colour in the light and the same one in the shade. */
export type Tone = readonly [light: string, dark: string];

export const tones = {
  green: [palette.green, palette.greenDark],
  gold: [palette.gold, palette.goldDark],
  white: [palette.white, palette.lavenderDark],
  lavender: [palette.lavender, palette.lavenderDark],
  paper: [palette.paper, palette.paperDark],
  skin: [palette.skin, palette.skinDark],
  hair: [palette.hair, palette.hairDark],
  slate: [palette.slate, palette.slateDark],
  red: [palette.red, palette.redDark],
  blue: [palette.blue, palette.blueDark],
  leaf: [palette.leaf, "#9dbd49"],
  wood: [palette.wood, palette.woodDark],
} as const satisfies Record<string, Tone>;
