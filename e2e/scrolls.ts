import { PATIENCE, type Phone } from "./phone";

/**
 * Scrolls a list, which loads page by page, until these words show. A `way` of -1 scrolls up, and 3 is three times as
 * fast.
 */
export async function scrolls(phone: Phone, words: string | RegExp, way = 1) {
  await phone.page.mouse.move(195, 420);
  for (const end = Date.now() + PATIENCE; Date.now() < end && !(await phone.count(words)); ) {
    await phone.page.mouse.wheel(0, way * 400);
    await phone.page.waitForTimeout(100);
  }
  await phone.sees(words);
  // A list that still glides takes no tap, and the browser would send further turns of the wheel to the same list.
  await phone.page.waitForTimeout(600);
}

/** Notes the numbers of the pages that the application requests of a list from now on. */
export function pagesOf(phone: Phone, path: string): string[] {
  const pages: string[] = [];
  phone.page.on("request", (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith(path) && searchParams.has("page")) pages.push(searchParams.get("page") ?? "");
  });
  return pages;
}
