import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { OpeningRow } from "./OpeningRow";
import type { HomeroomClass } from "./records";

/** What a homeroom teacher does for a class. */
export default function ClassMenu({ route: { params }, navigation }: ScreenProps<{ homeroom: HomeroomClass }>) {
  const open = (type: "evaluation" | "notes") => () =>
    navigation.navigate("select-student", { type, homeroom: params.homeroom });
  return (
    <FormPage>
      <OpeningRow title="Penilaian LKS" subtitle="Penilaian Bulanan & Semester" onPress={open("evaluation")} framed />
      <OpeningRow
        title="Catatan Wali Kelas"
        subtitle="Pemberian Catatan Wali Kelas untuk Rapor akhir semester"
        onPress={open("notes")}
        framed
      />
    </FormPage>
  );
}
