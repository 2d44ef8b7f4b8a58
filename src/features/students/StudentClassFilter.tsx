import { useEffect, useRef } from "react";
import type { FilterProps } from "../../components/look/ChoiceChip";
import { showToast } from "../../core/messages";
import { roomNameOf } from "./directory";
import { EntityFilter } from "./EntityFilter";
import { classList } from "./requests";

interface StudentClassFilterProps extends FilterProps {
  /** The school whose classes are offered. */
  schoolId?: number;
}

export default function StudentClassFilter({ schoolId, ...props }: StudentClassFilterProps) {
  const { selected, setSelected } = props;
  const latest = useRef(schoolId);
  useEffect(() => {
    const former = latest.current;
    latest.current = schoolId;
    // A class belongs to one school, so choosing another school empties the filter. A first school may be set together
    // with a class, which then stays.
    if (former && former !== schoolId && selected) setSelected(undefined);
  }, [schoolId, selected, setSelected]);

  return (
    <EntityFilter
      list={classList(schoolId)}
      nameOf={roomNameOf}
      enabled={!!schoolId}
      title="Pilih Kelas"
      label="Semua Kelas"
      isReady={() => {
        if (!schoolId) showToast("Pilih sekolah terlebih dahulu.");
        return !!schoolId;
      }}
      {...props}
    />
  );
}
