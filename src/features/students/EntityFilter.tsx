import { ChoiceChip, type ChoiceChipProps } from "../../components/look/ChoiceChip";
import { useList } from "../../core/queries";
import type { Listed } from "../../core/reads";
import type { Call } from "../../core/request";

interface EntityFilterProps<Item> extends Omit<ChoiceChipProps<number>, "choices" | "read"> {
  list: Call<Listed<Item>>;
  nameOf?: (item: Item) => string;
  enabled?: boolean;
}

/** A filter whose choices come from a service, such as the list of schools. */
export function EntityFilter<Item extends { id: number; name: string }>(props: EntityFilterProps<Item>) {
  const { list, nameOf = ({ name }) => name, enabled, ...chip } = props;
  const read = useList({ ...list, enabled });
  return <ChoiceChip {...chip} choices={read.data?.map((item) => ({ id: item.id, name: nameOf(item) }))} read={read} />;
}
