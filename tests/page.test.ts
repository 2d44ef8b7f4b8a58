import { existsSync, readFileSync } from "node:fs";
import theme from "../src/core/theme";
import { BRANCH, THEME } from "../src/settings/app";

const page = readFileSync("public/index.html", "utf8");

test("the page shows this institution's splash screen", () => {
  expect(page).toContain(`aria-label="${BRANCH.app_name}"`);
  expect(page).toContain(`background: ${THEME.primary};`);
});

test("the page has every text face of the theme", () => {
  const faces = Object.values(theme.textVariants).flatMap((variant) =>
    "fontFamily" in variant ? [variant.fontFamily] : [],
  );
  for (const face of new Set(faces)) {
    expect(page).toContain(`font-family: "${face}"; src: url("/fonts/${face}.woff2")`);
    expect(existsSync(`public/fonts/${face}.woff2`)).toBe(true);
  }
});
