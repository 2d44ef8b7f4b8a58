import type { FilterProps } from "../../components/look/ChoiceChip";
import { dormitoryList } from "./directory";
import { EntityFilter } from "./EntityFilter";

const StudentDormitoryFilter = ({ placeholder, ...props }: FilterProps & { placeholder?: string }) => (
  <EntityFilter list={dormitoryList()} title="Pilih Asrama" label={placeholder || "Semua Asrama"} {...props} />
);

export default StudentDormitoryFilter;
