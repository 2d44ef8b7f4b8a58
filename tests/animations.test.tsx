import { render, screen, waitFor } from "@testing-library/react-native";
import { AccessibilityInfo } from "react-native";
import { type AnimationName, lottieAnimation } from "../src/assets/animations";
import type { Layer, LottieDocument } from "../src/assets/animations/lottie";
import { outlines } from "../src/assets/animations/path";
import { Animation } from "../src/components/look/Animation";

const names = Object.keys(lottieAnimation) as AnimationName[];

test("34 names lead to 33 documents", async () => {
  expect(names).toHaveLength(34);
  expect(new Set(await Promise.all(names.map((name) => lottieAnimation[name]()))).size).toBe(33);
  expect(await lottieAnimation.ws0()).toBe(await lottieAnimation.ws1());
});

test.each([
  ["live", "Live Icon Lottie", "5.7.4", 30, 30, 500, 500],
  ["doctor", "Frontliners", "5.5.7", 29.9700012207031, 301.000012259981, 500, 500],
  ["ws3", "3", "4.8.0", 60, 300, 2048, 2048],
  ["security", "Lotti", "4.10.2", 24, 152, 216, 106],
  ["app_update", "Rocket wide", "4.8.0", 25, 862, 1280, 370],
] as const)("%s keeps its name, clock and canvas", async (name, nm, v, fr, op, w, h) => {
  expect(await lottieAnimation[name]()).toMatchObject({ nm, v, fr, ip: 0, op, w, h, ddd: 0 });
});

const pixels = (png: string) => {
  const bytes = Buffer.from(png.replace("data:image/png;base64,", ""), "base64");
  return [bytes.readUInt32BE(16), bytes.readUInt32BE(20)].join("x");
};

test.each([
  ["doctor", "13x5 75x54 32x49 12x4 38x48 16x6 40x47 3x4 3x4 15x5 35x45 22x85 440x321 1x1"],
  ["ws3", "1835x846 113x256 177x565 209x529 195x323 17x16 31x15 17x16 31x15 319x412"],
  ["app_update", "59x20 72x218 1280x95 360x356"],
] as const)("%s begins with its embedded pictures, which have the sizes that they claim", async (name, sizes) => {
  const { assets }: LottieDocument = await lottieAnimation[name]();
  const expected = sizes.split(" ");
  expected.forEach((size, index) => {
    const image = assets[index];
    expect(image).toMatchObject({ id: `image_${index}`, u: "", e: 1 });
    expect([`${image?.w}x${image?.h}`, pixels(String(image?.p))]).toEqual([size, size]);
  });
  expect(assets.filter((asset) => "p" in asset)).toHaveLength(expected.length);
});

test.each(names)("%s refers only to what it holds", async (name) => {
  const { assets, layers }: LottieDocument = await lottieAnimation[name]();
  const lists = [layers, ...assets.flatMap((asset) => (asset.layers ? [asset.layers as Layer[]] : []))];
  const ids = assets.map(({ id }) => id);
  for (const list of lists)
    for (const { refId, parent } of list) {
      if (refId) expect(ids).toContain(refId);
      if (parent) expect(list.map(({ ind }) => ind)).toContain(parent);
    }
  expect(JSON.stringify(layers)).not.toContain("null");
});

test("the red shield shows only through the lens", async () => {
  const scene = (await lottieAnimation.security()).assets.find(({ id }) => id === "comp_30")?.layers as Layer[];
  expect(scene.map(({ refId, td, tt }) => refId ?? { td, tt })).toEqual([
    "comp_31",
    "comp_32",
    { td: 1 },
    "comp_33",
    "comp_35",
    "comp_37",
  ]);
  expect(scene[3]).toMatchObject({ tt: 1 });
});

test.each([
  ["M10 10L20 10L20 20L10 20Z", "m10 10h10v10h-10z"],
  ["M10 10L20 10L20 20L10 20Z", "M10 10 20 10 20 20 10 20 10 10Z"],
  ["M0 0C0 5 5 10 10 10C15 10 20 5 20 0", "m0 0c0 5 5 10 10 10s10-5 10-10"],
  ["M0 0C4 8 8 8 12 0", "M0 0Q6 12 12 0"],
])("the outline %s may also be written as %s", (plain, other) => {
  expect(outlines(other)).toEqual(outlines(plain));
});

describe("the component", () => {
  afterEach(() => jest.restoreAllMocks());
  const player = () => waitFor(() => screen.UNSAFE_getByType("LottieAnimationView" as never));

  test("plays at once and tells screen readers its label", async () => {
    render(<Animation name="success" width={200} height={100} label="Sukses" />);
    expect(screen.getByRole("img", { name: "Sukses" })).toHaveStyle({ width: 200, height: 100 });
    expect((await player()).props).toMatchObject({ autoPlay: true, loop: true });
  });

  test("stands still for those who prefer less motion", async () => {
    jest.spyOn(AccessibilityInfo, "isReduceMotionEnabled").mockResolvedValue(true);
    render(<Animation name="lock" width="100%" height={100} loop={false} label="PIN" />);
    expect((await player()).props).toMatchObject({ autoPlay: false, loop: false, progress: 0.5 });
  });
});
