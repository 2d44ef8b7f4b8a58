import { existsSync, readFileSync } from "node:fs";
import theme from "../src/core/theme";

const page = readFileSync("public/index.html", "utf8");

test("the page has every text face of the theme", () => {
  const faces = Object.values(theme.textVariants).flatMap((variant) =>
    "fontFamily" in variant ? [variant.fontFamily] : [],
  );
  for (const face of new Set(faces)) {
    expect(page).toContain(`font-family: "${face}"; src: url("/fonts/${face}.woff2")`);
    expect(existsSync(`public/fonts/${face}.woff2`)).toBe(true);
  }
});
