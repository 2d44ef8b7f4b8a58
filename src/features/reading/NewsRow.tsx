import { formatDateTime } from "../../helpers/dates";
import { BeritaItem } from "./BeritaItem";
import type { NewsItem } from "./requests";

export const NewsRow = ({ item, underline }: { item: NewsItem; underline?: boolean }) => (
  <BeritaItem
    title={item.title}
    source={formatDateTime(item.created_on, "DD/MM/YYYY HH:mm")}
    image={item.image}
    content={item.description}
    underline={underline}
  />
);
