import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import type { StudentFilter } from "./directory";
import StudentClassFilter from "./StudentClassFilter";
import StudentDormitoryFilter from "./StudentDormitoryFilter";
import StudentSchoolFilter from "./StudentSchoolFilter";

export interface StudentFiltersProps {
  filter: StudentFilter;
  change: (part: Partial<StudentFilter>) => void;
  filters?: ("class" | "dormitory" | "school")[];
  availableDormitories?: number[];
  availableSchools?: number[];
  availableClass?: number[];
  placeholderDormitories?: string;
  /** Stands before the filters. */
  children?: ReactNode;
}

const everyFilter: StudentFiltersProps["filters"] = ["class", "dormitory", "school"];

/** Narrows a list of pupils to a dormitory, a school or a class. */
export const StudentFilters = ({ filter, change, filters = everyFilter, children, ...props }: StudentFiltersProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.bar}
    contentContainerStyle={styles.chips}
  >
    {children}
    {filters.includes("dormitory") && (
      <StudentDormitoryFilter
        selected={filter.dormitory_id}
        setSelected={(dormitory_id) => change({ dormitory_id })}
        available={props.availableDormitories}
        placeholder={props.placeholderDormitories}
      />
    )}
    {filters.includes("school") && (
      <StudentSchoolFilter
        selected={filter.school_id}
        setSelected={(school_id) => change({ school_id, class_id: undefined })}
        available={props.availableSchools}
      />
    )}
    {filters.includes("class") && (
      <StudentClassFilter
        selected={filter.class_id}
        setSelected={(class_id) => change({ class_id })}
        available={props.availableClass}
        schoolId={filter.school_id}
      />
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
});
