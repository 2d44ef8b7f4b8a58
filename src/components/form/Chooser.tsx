import { type ReactElement, type ReactNode, useState } from "react";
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

export interface SelecterProps<Item, Entry> {
  data: readonly Item[];
  selected: Entry[];
  /** Told of the whole new selection. */
  onSave: (selected: Entry[]) => void;
  type?: "multiple" | "single";
  /** On the opener; also the sheet's title unless that has its own. */
  buttonTitle?: string;
  buttonDescription?: string;
  modalTitle?: string;
  showSearch?: boolean;
  onRefresh?: () => void;
  refreshing?: boolean;
  /** In place of the words that nothing was found. */
  empty?: ReactElement;
  disabled?: boolean;
  modalHeight?: SheetHeight | "auto";
  /** Draws another opener. */
  customButton?: (open: () => void, pending: Entry[]) => ReactNode;
}

interface ChooserProps<Item, Entry>
  extends SelecterProps<Item, Entry>,
    Pick<ChoiceListProps<Item>, "row" | "Separator"> {
  /** What stands for an item in the selection. */
  entryOf: (item: Item) => Entry;
  idOf: (entry: Entry) => unknown;
  first?: Entry[];
  titleAlign?: "left" | "center";
  /** On the opener, for what is chosen. */
  picture?: (pending: Entry[]) => ReactNode;
}

/** A button that opens a list of things to choose from. */
export function Chooser<Item extends Choice, Entry>({ data, selected, onSave, ...props }: ChooserProps<Item, Entry>) {
  const { type = "multiple", buttonTitle = "Pilih", buttonDescription, titleAlign = "center", disabled } = props;
  const { modalTitle, modalHeight, showSearch = true, customButton, entryOf, idOf, first, ...list } = props;
  const search = useState("");
  const single = type === "single";
  const choice = useChoice({ selected, first, idOf, single, onSave });
  const all = choice.pending.length === data.length;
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
          // As wide as the chevron, so that the title stands in the middle.
          iconLeft={props.picture?.(choice.pending) ?? (titleAlign === "center" && <Box width={12} />)}
          iconRight={<Icons.Feather name="chevron-right" size={20} color={inks[ink]} />}
        />
      )}
      <RNBottomModal
        isVisible={choice.isOpen}
        onDismiss={choice.close}
        title={modalTitle || buttonTitle}
        height={modalHeight}
        containerStyle={{ padding: "xs" }}
        enableBackdropPressDismiss={single}
      >
        <ChoiceList
          items={data}
          keyOf={({ id }) => String(id)}
          row={list.row}
          Separator={list.Separator}
          isChosen={(item) => choice.has(entryOf(item))}
          onChoose={(item) => choice.toggle(entryOf(item))}
          single={single}
          search={showSearch ? search : undefined}
          fit={modalHeight === "auto"}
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
                active={all}
                onPress={() => choice.replace(all ? [] : data.map(entryOf))}
              />
            )
          }
        />
        {!single && <Button label="Simpan" onPress={() => choice.save()} />}
      </RNBottomModal>
    </>
  );
}
