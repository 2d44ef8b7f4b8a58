import { type ReactElement, useState } from "react";
import { ChoiceRow } from "../../components/form/ChoiceRow";
import { RNTextInput } from "../../components/form/RNTextInput";
import type { FlatListProps } from "../../components/list/FlatList";
import { Divider } from "../../components/look/Divider";
import { Icons } from "../../components/look/Icons";
import { RNBottomModal } from "../../components/window/BottomModal";
import { inks } from "../../core/theme";

/** The properties by which the list draws its rows. */
type Rows<Item> = Pick<
  FlatListProps<Item>,
  "renderItem" | "ItemSeparatorComponent" | "style" | "contentContainerStyle"
>;

interface PickFieldProps<Item> {
  label: string;
  /** The title of the sheet. By default it is the label. */
  title?: string;
  /** The text in the field: what was chosen. */
  value?: string;
  isChosen: (item: Item) => boolean;
  onPick: (item: Item) => void;
  /** Draws the list in the sheet with these properties. The list is only there while the sheet is open. */
  list: (rows: Rows<Item>) => ReactElement;
}

const white = { backgroundColor: "white" };

/** A field that opens a sheet with a list, from which the user chooses one row. It works with every kind of list. */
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
