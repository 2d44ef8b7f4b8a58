/**
 * Draws the application's bitmaps: all by `npm run pictures`, some by a part of their path, `npm run pictures --
 * onboarding`. The pictures of the institution are only drawn by `npm run pictures -- settings`, since another
 * institution's build has pictures of its own there.
 */
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { chromium } from "playwright-core";
import { findBrowser } from "../e2e/findBrowser";
import { brand, institutionFolder } from "./brand";
import { contact } from "./contact";
import { images } from "./images";
import { islamic } from "./islamic";
import { market } from "./market";
import { onboarding } from "./onboarding";
import type { Picture, Pictures } from "./picture";
import { placeholders } from "./placeholders";
import { compress } from "./png";
import { roles } from "./roles";
import { markup } from "./svg";

const pictures: Pictures = {
  ...brand,
  ...onboarding,
  ...roles,
  ...islamic,
  ...contact,
  ...images,
  ...placeholders,
  ...market,
};

const face = readFileSync(require.resolve("@expo-google-fonts/asap/700Bold/Asap_700Bold.ttf")).toString("base64");
const style = `@font-face{font-family:Asap;src:url(data:font/ttf;base64,${face})}body{margin:0}svg{display:block}text{font-family:Asap;text-anchor:middle}`;

function drawing({ box: [width, height], scale, shapes, ground, words = [] }: Picture): string {
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * scale}" height="${height * scale}">` +
    (ground ? `<rect width="100%" height="100%" fill="${ground}"/>` : "") +
    markup(shapes) +
    words
      .map(({ text, x, y, size, fill }) => `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}">${text}</text>`)
      .join("") +
    "</svg>"
  );
}

async function main(part?: string) {
  const isWanted = (path: string) => (part ? path.includes(part) : !path.startsWith(institutionFolder));
  const browser = await chromium.launch(await findBrowser());
  const page = await browser.newPage({ viewport: { width: 1280, height: 1280 } });
  for (const [path, picture] of Object.entries(pictures).filter(([name]) => isWanted(name))) {
    await page.setContent(`<style>${style}</style>${drawing(picture)}`);
    await page.evaluate("document.fonts.ready");
    const png = compress(await page.locator("svg").screenshot({ omitBackground: true }));
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, png);
    console.log(`${path} ${Math.ceil(png.length / 1024)} KB`);
  }
  await browser.close();
}

main(process.argv[2]);
