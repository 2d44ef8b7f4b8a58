import { type ReactElement, useState } from "react";
import { ChoiceRow } from "../../components/form/ChoiceRow";
import { RNTextInput } from "../../components/form/RNTextInput";
import type { FlatListProps } from "../../components/list/FlatList";
import { Divider } from "../../components/look/Divider";
import { Icons } from "../../components/look/Icons";
import { RNBottomModal } from "../../components/window/BottomModal";
import { inks } from "../../core/theme";

/** How a list looks in the sheet. */
type Rows<Item> = Pick<
  FlatListProps<Item>,
  "renderItem" | "ItemSeparatorComponent" | "style" | "contentContainerStyle"
>;

interface PickFieldProps<Item> {
  label: string;
  /** Of the sheet; the label without one. */
  title?: string;
  /** What the field says of the choice. */
  value?: string;
  isChosen: (item: Item) => boolean;
  onPick: (item: Item) => void;
  /** The list in the sheet, which is there only while it is open. */
  list: (rows: Rows<Item>) => ReactElement;
}

const white = { backgroundColor: "white" };

/** A field that opens a list to choose one from, however that loads. */
export function PickField<Item extends { name: string }>({
  label,
  title = label,
  value,
  ...props
}: PickFieldProps<Item>) {
  const { isChosen, onPick, list } = props;
  const [open, setOpen] = useState(false);
  const pick = (item: Item) => {
    onPick(item);
    setOpen(false);
  };
  const rows: Rows<Item> = {
    renderItem: ({ item }) => (
      <ChoiceRow title={item.name} checked={isChosen(item)} single onPress={() => pick(item)} />
    ),
    ItemSeparatorComponent: Divider,
    style: white,
    contentContainerStyle: white,
  };
  return (
    <>
      <RNTextInput
        label={label}
        value={value}
        placeholder="Klik untuk memilih"
        onPress={() => setOpen(true)}
        rightIcon={{ icon: <Icons.Feather name="chevron-down" size={20} color={inks.greyDark} /> }}
        containerStyle={{ marginBottom: undefined }}
      />
      <RNBottomModal isVisible={open} onDismiss={() => setOpen(false)} title={title}>
        {list(rows)}
      </RNBottomModal>
    </>
  );
}
