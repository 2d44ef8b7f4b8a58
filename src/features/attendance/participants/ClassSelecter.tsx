import Selecter from "../../../components/form/Selecter";
import { useList } from "../../../core/queries";
import { classList, type Named, roomNameOf } from "../../students";

interface ClassSelecterProps {
  school: Named;
  chosen: number[];
  onSave: (classes: number[]) => void;
}

/** Chooses which classes of a school take part in an activity. */
export function ClassSelecter({ school, chosen, onSave }: ClassSelecterProps) {
  const read = useList(classList(school.id));
  const count = chosen.length ? `${chosen.length} Kelas Terpilih` : undefined;
  return (
    <Selecter
      data={read.data?.map((room) => ({ id: room.id, name: roomNameOf(room) })) ?? []}
      selected={chosen}
      onSave={onSave}
      buttonTitle={school.name}
      buttonDescription={count ?? "Klik untuk memilih kelas"}
      modalTitle={count ?? "Pilih Kelas"}
      read={read}
    />
  );
}
