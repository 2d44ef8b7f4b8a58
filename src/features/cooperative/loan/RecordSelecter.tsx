import SelecterV2 from "../../../components/form/SelecterV2";
import type { Read } from "../../../components/page/Loaded";
import { Box, Text } from "../../../core/theme";
import { capitalizeNames } from "../../../helpers/text";

export interface SelecterProps<Item> {
  selected?: Item;
  setSelected: (item: Item) => void;
}

interface RecordSelecterProps<Item> extends SelecterProps<Item> {
  label: string;
  /** The text on the button: what is chosen or, before that, what there is to choose. */
  buttonTitle: string;
  read: Read<Item[]>;
  nameOf: (item: Item) => string;
}

/** Chooses a record from a list of names, and hands over the whole record. */
export function RecordSelecter<Item extends { id: number }>({
  label,
  read,
  nameOf,
  ...props
}: RecordSelecterProps<Item>) {
  const { data, refetch } = read;
  const { selected, setSelected, buttonTitle } = props;
  const choices = (data ?? []).map((item) => ({ id: item.id, name: capitalizeNames(nameOf(item)) }));
  return (
    <Box gap="s">
      <Text variant="bold">{label}</Text>
      <SelecterV2
        type="single"
        data={choices}
        selected={choices.filter(({ id }) => id === selected?.id)}
        buttonTitle={buttonTitle}
        modalTitle={label}
        showSearch
        read={read}
        onRefresh={refetch}
        onSave={([choice]) => {
          const item = data?.find(({ id }) => id === choice?.id);
          if (item) setSelected(item);
        }}
      />
    </Box>
  );
}
