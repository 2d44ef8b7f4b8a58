import { StatusCard } from "../../../components/look/StatusCard";
import { StudentPicker } from "../../students";
import { RollRow } from "./RollRow";
import type { useRun } from "./useRun";
import type { Way } from "./ways";

interface RollCallProps {
  run: ReturnType<typeof useRun>;
  way: Way;
}

/** The pupils of a dormitory. The driver marks each of them. */
export const RollCall = ({ run, way }: RollCallProps) => (
  <>
    <StatusCard
      type="warning"
      title="Absen Santri"
      message={`Proses dapat ${way.allows} setelah anda meng-absen semua santri.`}
      containerStyle={{ margin: "m", marginBottom: undefined }}
    />
    <StudentPicker
      dormitoryId={run.dormitory?.id}
      filters={[]}
      setStudentLength={run.onFound}
      customRenderItem={({ item }) => (
        <RollRow student={item} mark={run.roll.get(String(item.id))?.status} onMark={run.mark} />
      )}
      submit={{ label: run.button, onPress: run.endRoll, loading: run.isSending }}
    />
  </>
);
