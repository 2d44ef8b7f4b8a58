import Selecter from "../../../components/form/Selecter";
import { Failed } from "../../../components/page/Failed";
import { useList } from "../../../core/queries";
import { classList, type Named, roomNameOf } from "../../students";

interface ClassSelecterProps {
  school: Named;
  /** Ids of classes. */
  chosen: number[];
  onSave: (classes: number[]) => void;
}

/** Which classes of a school take part. */
export function ClassSelecter({ school, chosen, onSave }: ClassSelecterProps) {
  const { data, isFetching, error, refetch } = useList(classList(school.id));
  const count = chosen.length ? `${chosen.length} Kelas Terpilih` : undefined;
  return (
    <Selecter
      data={data?.map((room) => ({ id: room.id, name: roomNameOf(room) })) ?? []}
      selected={chosen}
      onSave={onSave}
      buttonTitle={school.name}
      buttonDescription={count ?? "Klik untuk memilih kelas"}
      modalTitle={count ?? "Pilih Kelas"}
      refreshing={isFetching}
      empty={error && !data ? <Failed onRetry={refetch} error={error} /> : undefined}
    />
  );
}
