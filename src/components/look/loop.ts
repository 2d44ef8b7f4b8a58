/** The pages of a looping strip: the items between a copy of the last one and a copy of the first. */
export const looped = <Item>(items: Item[]): Item[] => [...items.slice(-1), ...items, ...items.slice(0, 1)];

/** The page at a scroll offset; none while the strip is between two. */
export function pageAt(offset: number, width: number): number | undefined {
  const page = Math.round(offset / width);
  return Math.abs(page - offset / width) <= 0.4 ? page : undefined;
}

/** The index of the item that a page shows. */
export const itemAt = (page: number, count: number): number => (page - 1 + count) % count;

/** Where the strip goes by itself: from the last item back to the first. */
export const afterPage = (page: number, count: number): number => (page >= count ? 1 : page + 1);
