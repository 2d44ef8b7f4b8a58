import { useState } from "react";
import { ChoiceList } from "../../../components/form/ChoiceList";
import { RNBottomModal } from "../../../components/window/BottomModal";
import { useList } from "../../../core/queries";
import type { Call } from "../../../core/request";
import { type Place, placeOf } from "./draft";
import type { PlaceRow } from "./requests";

interface PlaceSheetProps {
  /** "Sekolah" or "Asrama". */
  what: string;
  list: (search: string) => Call<PlaceRow[]>;
  chosen?: Place;
  onChoose: (place: Place) => void;
  open: boolean;
  onClose: () => void;
}

/** A sheet to choose a school or a dormitory from. */
export function PlaceSheet({ what, list, chosen, onChoose, open, onClose }: PlaceSheetProps) {
  const [search, setSearch] = useState("");
  const read = useList({ ...list(search.toLowerCase()), keepPreviousData: true });
  return (
    <RNBottomModal
      isVisible={open}
      onDismiss={onClose}
      onModalHide={() => setSearch("")}
      title={`Pilih ${what}`}
      height="92%"
    >
      <ChoiceList
        items={read.data?.map(placeOf) ?? []}
        isChosen={({ id }) => id === chosen?.id}
        onChoose={(place) => {
          onChoose(place);
          onClose();
        }}
        single
        search={[search, setSearch]}
        placeholder={`Cari ${what}`}
        read={read}
      />
    </RNBottomModal>
  );
}
