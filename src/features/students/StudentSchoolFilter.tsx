import type { FilterProps } from "../../components/look/ChoiceChip";
import { schoolList } from "./directory";
import { EntityFilter } from "./EntityFilter";

const StudentSchoolFilter = (props: FilterProps) => (
  <EntityFilter list={schoolList()} title="Pilih Sekolah" label="Semua Sekolah" {...props} />
);

export default StudentSchoolFilter;
