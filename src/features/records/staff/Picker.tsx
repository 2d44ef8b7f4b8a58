import type { ScreenProps } from "../../../components/page/routes";
import { navigate } from "../../../core/navigation";
import { StudentPicker } from "../../students";
import type { WrittenKindName } from "../staffRecords";

const recordScreens = {
  permit: "add_perizinan_akademik",
  counseling: "add_konseling_akademik",
  offense: "add_pelanggaran",
  medical: "add_kesehatan",
  achievement: "add_prestasi_akademik",
} as const;

/** Where staff choose the pupil about whom they want to read or write records. */
export default function Picker({ route }: ScreenProps<{ kind: WrittenKindName }>) {
  return <StudentPicker onSelect={(data) => navigate(recordScreens[route.params.kind], { data })} />;
}
