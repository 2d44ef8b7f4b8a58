import { type ReactNode, useState } from "react";
import { Box, inks } from "../../core/theme";
import { Button } from "../look/Button";
import { Icons } from "../look/Icons";
import { RNBottomModal } from "../window/BottomModal";
import type { SheetHeight } from "../window/sheetHeight";
import { ChoiceList, type ChoiceListProps } from "./ChoiceList";
import { RadioButton } from "./RadioButton";
import { useChoice } from "./useChoice";

export interface Choice {
  id: number | string;
  name: string;
}

export interface SelecterProps<Item, Entry>
  extends Pick<ChoiceListProps<Item>, "read" | "refreshing" | "onRefresh" | "empty"> {
  data: readonly Item[];
  selected: Entry[];
  /** Called with all entries that are now chosen. */
  onSave: (selected: Entry[]) => void;
  type?: "multiple" | "single";
  /** The text on the button. Also the title of the list, unless there is a `modalTitle`. */
  buttonTitle?: string;
  buttonDescription?: string;
  modalTitle?: string;
  showSearch?: boolean;
  disabled?: boolean;
  modalHeight?: SheetHeight | "auto";
  /** Draws another button, which has to call `open`. `pending` are the chosen entries. */
  customButton?: (open: () => void, pending: Entry[]) => ReactNode;
}

interface ChooserProps<Item, Entry>
  extends SelecterProps<Item, Entry>,
    Pick<ChoiceListProps<Item>, "row" | "Separator"> {
  /** What the selection contains for an item, such as the item's id. */
  entryOf: (item: Item) => Entry;
  idOf: (entry: Entry) => unknown;
  /** The entries that count as chosen until the user first opens the list. */
  first?: Entry[];
  titleAlign?: "left" | "center";
  /** Begins each time with an empty search box. By default the search text stays when the list closes. */
  forgetsSearch?: boolean;
  /** A picture of the chosen entries for the button. */
  picture?: (pending: Entry[]) => ReactNode;
}

/** A button that opens a list of things to choose from. */
export function Chooser<Item extends Choice, Entry>({ data, selected, onSave, ...props }: ChooserProps<Item, Entry>) {
  const { type = "multiple", buttonTitle = "Pilih", buttonDescription, titleAlign = "center", disabled } = props;
  const { modalTitle, modalHeight, showSearch = true, customButton, entryOf, idOf, first, ...list } = props;
  const search = useState("");
  const single = type === "single";
  const choice = useChoice({ selected, first, idOf, single, onSave });
  const isAllChosen = choice.pending.length === data.length;
  const ink = selected.length > 0 ? "secondary" : "greyDark";
  return (
    <>
      {customButton ? (
        customButton(choice.open, choice.pending)
      ) : (
        <Button
          label={buttonTitle}
          description={buttonDescription ? { text: buttonDescription } : undefined}
          onPress={choice.open}
          disabled={disabled}
          bgColor="white"
          textColor={ink}
          bordered
          borderColor={ink}
          textAlign={titleAlign}
          // Without a picture there is an empty box, as wide as the chevron, so that the title is in the middle.
          iconLeft={props.picture?.(choice.pending) ?? (titleAlign === "center" && <Box width={12} />)}
          iconRight={<Icons.Feather name="chevron-right" size={20} color={inks[ink]} />}
        />
      )}
      <RNBottomModal
        isVisible={choice.isOpen}
        onDismiss={choice.close}
        onModalHide={() => list.forgetsSearch && search[1]("")}
        title={modalTitle || buttonTitle}
        height={modalHeight}
        containerStyle={{ padding: "xs" }}
        enableBackdropPressDismiss={single}
      >
        <ChoiceList
          items={data}
          row={list.row}
          Separator={list.Separator}
          isChosen={(item) => choice.has(entryOf(item))}
          onChoose={(item) => choice.toggle(entryOf(item))}
          single={single}
          search={showSearch ? search : undefined}
          fit={modalHeight === "auto"}
          read={list.read}
          refreshing={list.refreshing}
          onRefresh={list.onRefresh}
          empty={list.empty}
          head={
            !single && (
              <RadioButton
                title="Pilih Semua"
                type="check"
                position="right"
                flex={0}
                active={isAllChosen}
                onPress={() => choice.replace(isAllChosen ? [] : data.map(entryOf))}
              />
            )
          }
        />
        {!single && <Button label="Simpan" onPress={() => choice.save()} />}
      </RNBottomModal>
    </>
  );
}
