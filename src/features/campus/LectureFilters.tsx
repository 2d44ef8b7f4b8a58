import { useState } from "react";
import { SearchDate } from "../../components/form/SearchDate";
import FilterChip from "../../components/look/FilterChip";
import { MainButton } from "../../components/look/MainButton";
import { RNBottomModal } from "../../components/window/BottomModal";
import { Box } from "../../core/theme";
import { formatDateTime } from "../../helpers/dates";
import type { LectureFilter } from "./records";
import { StudyFields } from "./StudyFields";

interface LectureFiltersProps {
  filter: LectureFilter;
  setFilter: (filter: LectureFilter) => void;
}

/** The filter of a list of lectures. Each choice shows as a chip, and a tap on the chip takes it back. */
export function LectureFilters({ filter, setFilter }: LectureFiltersProps) {
  const [open, setOpen] = useState(false);
  const change = (part: LectureFilter) => setFilter({ ...filter, ...part });
  const show = () => setOpen(true);
  const { date, major, course } = filter;
  const chips: [name: keyof LectureFilter, text?: string][] = [
    ["date", formatDateTime(date, "DD MMMM YYYY")],
    ["major", major?.name],
    ["course", course?.name],
  ];
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s" padding="m" backgroundColor="white">
      <FilterChip label="Filter" onPress={show} onDelete={show} deleteLabel="Buka filter" />
      {chips.map(([name, text]) => {
        const clear = () => change({ [name]: undefined });
        return text && <FilterChip key={name} label={text} isActive onPress={clear} onDelete={clear} />;
      })}
      <RNBottomModal isVisible={open} onDismiss={() => setOpen(false)} height="auto">
        <Box gap="m">
          <SearchDate
            variant="onlyStart"
            placeholder={{ start: "Tanggal Pelaksanaan" }}
            initialDate={{ start: date ?? new Date() }}
            onSearch={({ start }) => change({ date: start })}
            bordered
          />
          <StudyFields
            chosen={filter}
            onMajor={(major) => change({ major })}
            onCourse={(course) => change({ course })}
          />
          <MainButton
            label="Terapkan"
            onPress={() => {
              setOpen(false);
              if (!date) change({ date: new Date() });
            }}
          />
        </Box>
      </RNBottomModal>
    </Box>
  );
}
