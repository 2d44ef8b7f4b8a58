/** The colours and typefaces of the oldest widgets. Everything newer takes both from theme.ts. */
export const colors = {
  primary: "#0BCAD4",
  secondary: "#112340",
  tertiary: "#0066CB",
  white: "white",
  black: "black",
  disable: "#EDEEF0",
  active: "#0066CB",
  text: { primary: "#112340", secondary: "#7D8797", menuInactive: "#495A75", menuActive: "#0BCAD4" },
  button: {
    primary: { background: "#0BCAD4", text: "white" },
    secondary: { background: "#CEEEEF", text: "#112340" },
  },
  chatbox: { primary: "#EDFCFD", secondary: "#0BCAD4" },
  border: "#e9e9e9",
  cardLight: "#EDFCFD",
};

const [regular, medium, semiBold, bold] = ["Asap-Regular", "Asap-Medium", "Asap-SemiBold", "Asap-Bold"];

/** The typeface's file for each weight. */
export const fonts = {
  primary: {
    200: regular,
    300: regular,
    400: regular,
    normal: regular,
    500: medium,
    600: semiBold,
    700: bold,
    800: bold,
    900: bold,
  },
};
