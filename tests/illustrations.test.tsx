import { ThemeProvider } from "@shopify/restyle";
import { render, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { PSBIcon, PSBIllustrations } from "../src/assets/illustrations/admission";
import { Images } from "../src/assets/illustrations/cooperative";
import { OutOfRadius } from "../src/assets/illustrations/geofence";
import theme from "../src/core/theme";
import { Path, Svg } from "../src/device/svg";

const { WaitingIcon, PaymentIcon } = PSBIcon;
const { psb_pesantren: Pupils, psb_school: School } = PSBIllustrations;

const otherBrand = { ...theme, colors: { ...theme.colors, primary: "#112233", secondary: "#445566" } };
const fills = (picture: ReactElement) => {
  render(<ThemeProvider theme={otherBrand}>{picture}</ThemeProvider>);
  return screen.UNSAFE_getAllByType(Path).map(({ props }) => props.fill);
};

test.each([
  ["none", undefined, "#DDF7FF"],
  ["an empty one", { backgroundColor: "" }, "#DDF7FF"],
  ["a transparent one", { backgroundColor: "transparent" }, "transparent"],
  ["several", [{ backgroundColor: "#ff0000" }, { backgroundColor: "#00ff00" }], "#00ff00"],
])("a step's disc takes the background colour of the style: %s", (_, style, disc) => {
  expect(fills(<WaitingIcon style={style} />)[0]).toBe(disc);
});

test("the illustrations wear the institution's colours, the steps don't", () => {
  expect(fills(<Pupils />)).toEqual(expect.arrayContaining(["#112233", "#445566", "#445566CC"]));
  expect(fills(<School />)).toEqual(expect.arrayContaining(["#112233", "#445566"]));
  expect(fills(<PaymentIcon />)).not.toContain("#445566");
});

test("a kind of savings takes any colour's name", () => {
  expect(fills(<Images.pokok color="seagreen" />)).toContain("seagreen");
});

test("the out-of-area picture keeps its height when it only gets a width", () => {
  fills(<OutOfRadius width="100%" />);
  expect(screen.UNSAFE_getByType(Svg).props).toMatchObject({ width: "100%", height: 160 });
});
