/** Draws the pictures that some animations embed, and writes them as modules: `npx tsx art/animation-bitmaps.ts`. */
import { mkdirSync, writeFileSync } from "node:fs";
import { chromium } from "playwright-core";
import { findBrowser } from "../e2e/findBrowser";
import type { Shape } from "../src/assets/shapes";
import { bitmaps as app_update } from "./animations/app_update";
import { bitmaps as doctor } from "./animations/doctor";
import { bitmaps as ws3 } from "./animations/ws3";
import { compress } from "./png";
import { markup } from "./svg";

/** A picture in pixels, and where its top left corner belongs on the animation's canvas. */
export interface Bitmap {
  size: readonly [width: number, height: number];
  at?: readonly [x: number, y: number];
  shapes: Shape[];
}

const folder = "src/assets/animations/bitmaps";

async function main() {
  mkdirSync(folder, { recursive: true });
  const browser = await chromium.launch(await findBrowser());
  const page = await browser.newPage({ viewport: { width: 1900, height: 900 } });
  for (const [name, list] of Object.entries({ app_update, doctor, ws3 })) {
    const lines: string[] = [];
    for (const { size, at = [0, 0], shapes } of list) {
      const [width, height] = size;
      await page.setContent(
        `<style>body{margin:0}svg{display:block}</style><svg width="${width}" height="${height}">${markup(shapes)}</svg>`,
      );
      const png = compress(await page.locator("svg").screenshot({ omitBackground: true }));
      lines.push(`  { size: [${size.join(", ")}], at: [${at.join(", ")}], png: "${png.toString("base64")}" },\n`);
    }
    const text = `import type { Bitmap } from "../lottie";\n\n/** Written by art/animation-bitmaps.ts. */\nexport const pictures: Bitmap[] = [\n${lines.join("")}];\n`;
    writeFileSync(`${folder}/${name}.ts`, text);
    console.log(`${name} ${Math.ceil(text.length / 1024)} KB`);
  }
  await browser.close();
}

main();
