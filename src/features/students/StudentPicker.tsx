import { PagedList, type PagedListProps } from "../../components/list/PagedList";
import { Divider } from "../../components/look/Divider";
import FilterChip from "../../components/look/FilterChip";
import { MainButton } from "../../components/look/MainButton";
import { Container } from "../../components/page/Container";
import { Box } from "../../core/theme";
import { type AcademicStudent, rowOf } from "./directory";
import { StudentFilters, type StudentFiltersProps } from "./StudentFilters";
import { StudentInfoCard } from "./StudentInfoCard";
import { StudentSearch } from "./StudentSearch";
import { useFoundStudents } from "./useFoundStudents";

interface StudentPickerProps extends Omit<StudentFiltersProps, "filter" | "change" | "children"> {
  onSelect?: (student: AcademicStudent) => void;
  /**
   * Called with the whole new selection. If given, a button beside the dormitory filter selects all pupils that were
   * found.
   */
  onSelectAll?: (students: AcademicStudent[]) => void;
  selected?: { id: number | string }[];
  /** The button under the list. */
  submit?: { label: string; onPress: () => void; loading?: boolean };
  customRenderItem?: PagedListProps<AcademicStudent>["renderItem"];
  emptyMessage?: string;
  /** The filters with which the list opens. */
  dormitoryId?: number;
  schoolId?: number;
  classId?: number;
  /** Called with the number of pupils that were found, and the text that was searched for. */
  setStudentLength?: (count: number, search: string) => void;
}

/** A list of the institution's pupils, in which the user can search, filter and choose. */
export default function StudentPicker({ onSelect, onSelectAll, selected, submit, ...props }: StudentPickerProps) {
  const { customRenderItem, filters = ["class", "dormitory", "school"], setStudentLength } = props;
  const { dormitoryId: dormitory_id, schoolId: school_id, classId: class_id } = props;
  const { filter, change, query, students, isAllSelected, selectAll, select } = useFoundStudents(
    { search: "", dormitory_id, school_id, class_id },
    { onSelect, onSelectAll, setStudentLength },
  );
  const isSelected = ({ id }: AcademicStudent) => selected?.some((other) => String(other.id) === String(id));
  return (
    <Container>
      <StudentSearch onSearch={(search) => change({ search })} />
      {filters.length > 0 && (
        <StudentFilters filter={filter} change={change} filters={filters} {...props}>
          {filters.includes("dormitory") && onSelectAll && (
            <FilterChip
              label="Pilih Semua"
              iconName="checkmark-sharp"
              toggles
              isActive={isAllSelected && students.length > 0 && selected?.length === students.length}
              onPress={() => selectAll(!isAllSelected)}
              onDelete={() => selectAll(false)}
              deleteLabel="Hapus pilihan"
            />
          )}
        </StudentFilters>
      )}
      <PagedList
        query={query}
        renderItem={
          customRenderItem ??
          (({ item }) => (
            <StudentInfoCard
              {...rowOf(item)}
              variant={isSelected(item) ? "primary" : "default"}
              selected={isSelected(item)}
              onPress={onSelect && (() => select(item))}
            />
          ))
        }
        ItemSeparatorComponent={Divider}
        emptyMessage={props.emptyMessage}
      />
      {submit && (
        <Box padding="m" backgroundColor="white">
          <MainButton {...submit} />
        </Box>
      )}
    </Container>
  );
}
