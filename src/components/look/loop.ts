/** The pages of a strip that goes round: a copy of the last item, all items, and a copy of the first one. */
export const looped = <Item>(items: Item[]): Item[] => [...items.slice(-1), ...items, ...items.slice(0, 1)];

/** The page at a scroll offset. Undefined while the strip is between two pages. */
export function pageAt(offset: number, width: number): number | undefined {
  const page = Math.round(offset / width);
  return Math.abs(page - offset / width) <= 0.4 ? page : undefined;
}

/** The index of the item that a page shows. */
export const itemAt = (page: number, count: number): number => (page - 1 + count) % count;

/** The page to which the strip goes on by itself. After the last item that is the first one. */
export const afterPage = (page: number, count: number): number => (page >= count ? 1 : page + 1);
