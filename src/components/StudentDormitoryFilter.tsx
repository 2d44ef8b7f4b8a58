import { dormitoryList } from "../core/directory";
import type { FilterProps } from "./base/ChoiceChip";
import { EntityFilter } from "./base/EntityFilter";

const StudentDormitoryFilter = ({ placeholder, ...props }: FilterProps & { placeholder?: string }) => (
  <EntityFilter list={dormitoryList()} title="Pilih Asrama" label={placeholder || "Semua Asrama"} {...props} />
);

export default StudentDormitoryFilter;
