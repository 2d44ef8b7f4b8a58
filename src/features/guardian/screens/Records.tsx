import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import type { KindName } from "../../records";
import type { StudentLink } from "../../students";
import { RecordList } from "../records/RecordList";

/** The kind of records that each route shows. */
const kinds: Record<string, KindName> = {
  santri_kesehatan: "medical",
  santri_konseling: "counseling",
  santri_perizinan: "permit",
  santri_pelanggaran: "offense",
  santri_prestasi: "achievement",
  santri_karakter: "character",
};

type RecordsParams = { student_id: number | string } | { data: StudentLink };

export default function Records({ route: { name, params } }: ScreenProps<RecordsParams>) {
  const student = "data" in params ? params.data.account_student : params.student_id;
  const kind = kinds[name];
  return <Container>{kind && <RecordList key={student} {...{ kind, student }} />}</Container>;
}
