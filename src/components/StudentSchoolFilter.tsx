import { schoolList } from "../core/directory";
import type { FilterProps } from "./base/ChoiceChip";
import { EntityFilter } from "./base/EntityFilter";

const StudentSchoolFilter = (props: FilterProps) => (
  <EntityFilter list={schoolList()} title="Pilih Sekolah" label="Semua Sekolah" {...props} />
);

export default StudentSchoolFilter;
