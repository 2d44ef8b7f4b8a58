import type { FilterProps } from "../../components/look/ChoiceChip";
import { EntityFilter } from "./EntityFilter";
import { dormitoryList } from "./requests";

const StudentDormitoryFilter = ({ placeholder, ...props }: FilterProps & { placeholder?: string }) => (
  <EntityFilter list={dormitoryList()} title="Pilih Asrama" label={placeholder || "Semua Asrama"} {...props} />
);

export default StudentDormitoryFilter;
