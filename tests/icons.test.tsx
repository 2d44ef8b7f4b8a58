import { ThemeProvider } from "@shopify/restyle";
import { render, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { MengajarIcon, PerwalianIcon, ZakatIcon } from "../src/assets/icons/menu";
import { BerandaIcon } from "../src/assets/icons/tabs";
import theme from "../src/core/theme";
import { Path, Svg } from "../src/device/svg";

const { greyLighter, greyDark, primary, primaryLightest } = theme.colors;
const draw = (icon: ReactElement) => render(<ThemeProvider theme={theme}>{icon}</ThemeProvider>);

test.each([
  [
    "its own colours without the caller's",
    () => <PerwalianIcon />,
    ["#DDF7FF", "#006c3a", "#009340", "#d3ae00", "#fed400"],
  ],
  [
    "only the lit shirt translucent",
    () => <PerwalianIcon color="#454545" colorSecondary="#E0D724aa" />,
    ["#f7f5c9", "#383838", "#454545", "#cdc51d", "#E0D724aa"],
  ],
  ["shades of black without a colour", () => <ZakatIcon />, ["#b3b3b3", "#1a1a1a", "#000000"]],
  [
    "the last background of a list of styles",
    () => <MengajarIcon color="#454545" style={[{ backgroundColor: "#ff0000" }, { backgroundColor: "#00ff00" }]} />,
    ["#00ff00", "#454545aa", "#454545"],
  ],
  ["an idle tab in greys", () => <BerandaIcon />, [greyLighter, greyDark]],
  ["the open tab in the brand's colours", () => <BerandaIcon isFocused />, [primaryLightest, primary]],
])("draws %s", (_, icon, colours) => {
  draw(icon());
  const fills = screen.UNSAFE_getAllByType(Path).map(({ props }) => props.fill);
  expect(fills).toEqual(expect.arrayContaining(colours));
});

test("the caller's size replaces the drawing's own", () => {
  draw(<PerwalianIcon width={48} height={48} />);
  expect(screen.UNSAFE_getByType(Svg).props).toMatchObject({ width: 48, height: 48, viewBox: "0 0 73.29 73.29" });
});
