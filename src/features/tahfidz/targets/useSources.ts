import { useList } from "../../../core/queries";
import type { Kind } from "../kinds";
import { kitabList, ubudiyahList } from "../requests";

/** Loads all that pupils can recite from: the kitabs or the ubudiyah. */
export function useSources(kind: Kind) {
  const books = useList({ ...kitabList(), enabled: kind === "kitab" });
  const practices = useList({ ...ubudiyahList(), enabled: kind === "ubudiyah" });
  if (kind !== "kitab") return practices;
  return { ...books, data: books.data?.map(({ title, ...book }) => ({ ...book, name: title })) };
}
