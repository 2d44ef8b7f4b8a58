import type { Page } from "playwright-core";

/** The button on a pupil's row that changes the pupil's status. */
interface Marking {
  label: string;
  from: string;
  to: string;
}

/** Milliseconds from the tap on a new status until the row shows it. */
export const markingTime =
  (openList: (page: Page) => Promise<unknown>, { label, from, to }: Marking) =>
  async (page: Page) => {
    await openList(page);
    await page.waitForTimeout(2000);
    await page.getByLabel(`${label}: ${from}`).first().tap();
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
    }, `${label}: ${to}`);
    await page.getByRole("menuitem", { name: to }).tap();
    const took = await page.waitForFunction(() => (window as unknown as { took?: number }).took);
    return Number(await took.jsonValue());
  };
