import { useEffect, useRef, useState } from "react";
import { useInfiniteQuery } from "../../core/queries";
import type { AcademicStudent, StudentFilter } from "./directory";
import { studentList } from "./requests";

interface Callbacks {
  onSelect?: (student: AcademicStudent) => void;
  onSelectAll?: (students: AcademicStudent[]) => void;
  setStudentLength?: (count: number, search: string) => void;
}

/** The pupils whom a search and the filters find. The user can select one pupil, or all of them at once. */
export function useFoundStudents(firstFilter: StudentFilter, { onSelect, onSelectAll, setStudentLength }: Callbacks) {
  const [filter, setFilter] = useState(firstFilter);
  /** With all pupils selected, the whole list is loaded instead of single pages. */
  const [isAllSelected, setAllSelected] = useState(false);
  /** Whether the selection is still to be completed when the whole list has loaded. */
  const awaitsAll = useRef(false);
  const change = (part: Partial<StudentFilter>) => {
    setAllSelected(false);
    setFilter((before) => ({ ...before, ...part }));
  };

  const query = { ...studentList(filter), pagination: !isAllSelected, keepPreviousData: isAllSelected };
  const { paginatedData: students, firstPage } = useInfiniteQuery<AcademicStudent>({
    ...query,
    onSuccess: (pages) => {
      if (isAllSelected && awaitsAll.current) onSelectAll?.(pages.flatMap(({ items }) => items));
      awaitsAll.current = false;
    },
  });

  const latest = useRef({ onSelectAll, setStudentLength });
  latest.current = { onSelectAll, setStudentLength };
  const count = Number(firstPage?.total_items);
  useEffect(() => {
    if (count) latest.current.setStudentLength?.(count, filter.search);
  }, [count, filter.search]);

  // Another search or filter empties the selection: the user wouldn't see selected pupils who aren't in the list.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs after each change of the search or a filter
  useEffect(
    () => latest.current.onSelectAll?.([]),
    [filter.search, filter.dormitory_id, filter.school_id, filter.class_id],
  );

  const selectAll = (on: boolean) => {
    awaitsAll.current = on;
    setAllSelected(on);
    onSelectAll?.(on ? students : []);
  };
  const select = (student: AcademicStudent) => {
    awaitsAll.current = false;
    onSelect?.(student);
  };
  return { filter, change, query, students, isAllSelected, selectAll, select };
}
