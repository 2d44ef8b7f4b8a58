import type { FilterProps } from "../../components/look/ChoiceChip";
import { EntityFilter } from "./EntityFilter";
import { schoolList } from "./requests";

const StudentSchoolFilter = (props: FilterProps) => (
  <EntityFilter list={schoolList()} title="Pilih Sekolah" label="Semua Sekolah" {...props} />
);

export default StudentSchoolFilter;
