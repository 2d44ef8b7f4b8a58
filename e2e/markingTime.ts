import type { Page } from "playwright-core";

const status = (word: string) => `Status Abdullah Kurniawan: ${word}`;

/** Milliseconds from a chosen status to its word on the pupil's row. */
export const markingTime = (openClass: (page: Page) => Promise<unknown>) => async (page: Page) => {
  await openClass(page);
  await page.waitForTimeout(2000);
  await page.getByLabel(status("Hadir")).first().tap();
  await page.waitForTimeout(1000);
  await page.evaluate((label) => {
    const once = { capture: true, once: true };
    document.addEventListener(
      "click",
      ({ timeStamp }) =>
        new MutationObserver((_, observer) => {
          if (!document.querySelector(`[aria-label="${label}"]`)) return;
          observer.disconnect();
          requestAnimationFrame((now) => Object.assign(window, { took: now - timeStamp }));
        }).observe(document, { childList: true, subtree: true, attributes: true }),
      once,
    );
  }, status("Sakit"));
  await page.getByRole("menuitem", { name: "Sakit" }).tap();
  const took = await page.waitForFunction(() => (window as unknown as { took?: number }).took);
  return Number(await took.jsonValue());
};
