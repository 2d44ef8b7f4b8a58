import { PATIENCE, type Phone } from "./phone";

/** Scrolls a long list, which loads as it is read, until it says so; back up with -1, faster with more. */
export async function scrolls(phone: Phone, words: string | RegExp, way = 1) {
  await phone.page.mouse.move(195, 420);
  for (const end = Date.now() + PATIENCE; Date.now() < end && !(await phone.count(words)); ) {
    await phone.page.mouse.wheel(0, way * 400);
    await phone.page.waitForTimeout(100);
  }
  await phone.sees(words);
  // A list that still glides takes no tap, and a wheel that goes on turning stays with a list that has ended.
  await phone.page.waitForTimeout(600);
}

/** The numbers of a list's pages, as they are asked for from now on. */
export function pagesOf(phone: Phone, path: string): string[] {
  const pages: string[] = [];
  phone.page.on("request", (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith(path) && searchParams.has("page")) pages.push(searchParams.get("page") ?? "");
  });
  return pages;
}
