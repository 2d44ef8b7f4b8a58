import type { CDPSession, Page } from "playwright-core";

/** The connection that set a page's time zone. No other connection can change the zone. */
const setters = new WeakMap<Page, CDPSession>();

/** Takes a phone into another time zone, such as "Asia/Jayapura". */
export async function travels({ page }: { page: Page }, timezoneId: string) {
  const setter = setters.get(page) ?? (await page.context().newCDPSession(page));
  setters.set(page, setter);
  await setter.send("Emulation.setTimezoneOverride", { timezoneId });
}
