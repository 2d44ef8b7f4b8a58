import { useEffect, useRef, useState } from "react";
import { PagedList, type PagedListProps } from "../../components/list/PagedList";
import { Divider } from "../../components/look/Divider";
import FilterChip from "../../components/look/FilterChip";
import { MainButton } from "../../components/look/MainButton";
import { Container } from "../../components/page/Container";
import { useInfiniteQuery } from "../../core/queries";
import { Box } from "../../core/theme";
import { type AcademicStudent, rowOf, type StudentFilter } from "./directory";
import { studentList } from "./requests";
import { StudentFilters, type StudentFiltersProps } from "./StudentFilters";
import { StudentInfoCard } from "./StudentInfoCard";
import { StudentSearch } from "./StudentSearch";

interface StudentPickerProps extends Omit<StudentFiltersProps, "filter" | "change" | "children"> {
  onSelect?: (student: AcademicStudent) => void;
  /** Gets the whole new selection; it offers to choose every student found, beside the dormitory filter. */
  onSelectAll?: (students: AcademicStudent[]) => void;
  selected?: { id: number | string }[];
  /** A button under the list. */
  submit?: { label: string; onPress: () => void; loading?: boolean };
  customRenderItem?: PagedListProps<AcademicStudent>["renderItem"];
  emptyMessage?: string;
  /** The filters at first. */
  dormitoryId?: number;
  schoolId?: number;
  classId?: number;
  /** Told how many students were found, and by which text. */
  setStudentLength?: (count: number, search: string) => void;
}

/** The institution's students, to search, to filter and to choose from. */
export default function StudentPicker({ onSelect, onSelectAll, selected, submit, ...props }: StudentPickerProps) {
  const { customRenderItem, filters = ["class", "dormitory", "school"], setStudentLength } = props;
  const { dormitoryId: dormitory_id, schoolId: school_id, classId: class_id } = props;
  const [filter, setFilter] = useState<StudentFilter>({ search: "", dormitory_id, school_id, class_id });
  const [all, setAll] = useState(false);
  const awaitsAll = useRef(false);
  const change = (part: Partial<StudentFilter>) => {
    setAll(false);
    setFilter((before) => ({ ...before, ...part }));
  };

  const query = { ...studentList(filter), pagination: !all, keepPreviousData: all };
  const { paginatedData: students, firstPage } = useInfiniteQuery<AcademicStudent>({
    ...query,
    onSuccess: (pages) => {
      if (all && awaitsAll.current) onSelectAll?.(pages.flatMap(({ items }) => items));
      awaitsAll.current = false;
    },
  });

  const latest = useRef({ onSelectAll, setStudentLength });
  latest.current = { onSelectAll, setStudentLength };
  const count = firstPage?.total_items;
  useEffect(() => {
    if (count) latest.current.setStudentLength?.(count, filter.search);
  }, [count, filter.search]);

  // A choice among other students than those shown would go unseen.
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever changes the list
  useEffect(
    () => latest.current.onSelectAll?.([]),
    [filter.search, filter.dormitory_id, filter.school_id, filter.class_id],
  );

  const selectAll = (on: boolean) => {
    awaitsAll.current = on;
    setAll(on);
    onSelectAll?.(on ? students : []);
  };
  const select = (student: AcademicStudent) => {
    awaitsAll.current = false;
    onSelect?.(student);
  };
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
              isActive={all && students.length > 0 && selected?.length === students.length}
              onPress={() => selectAll(!all)}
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
        keyboardShouldPersistTaps="handled"
      />
      {submit && (
        <Box padding="m" backgroundColor="white">
          <MainButton {...submit} />
        </Box>
      )}
    </Container>
  );
}
