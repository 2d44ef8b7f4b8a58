import { ScrollView } from "react-native";
import { ChoiceChip, type FilterProps } from "../../../components/look/ChoiceChip";
import { EntityFilter, StudentDormitoryFilter, StudentSchoolFilter } from "../../students";
import type { LeaveParams } from "../records";
import type { Excuse, LeaveStatus } from "./records";
import { type LeaveFilter, libraryList } from "./requests";
import { optionsOf } from "./targets";

const LibraryBuildingFilter = (props: FilterProps) => (
  <EntityFilter list={libraryList()} title="Pilih Perpustakaan" label="Semua Perpustakaan" {...props} />
);

/** The filters by place. Each shows only in the roles that work at such places. */
const places = [
  {
    list: "schools",
    field: "school_id",
    Filter: StudentSchoolFilter,
    roles: ["teacher", "tutor", "security", "picket", "counsellor"],
  },
  { list: "dormitories", field: "dormitory_id", Filter: StudentDormitoryFilter, roles: ["security"] },
  { list: "buildings", field: "building_id", Filter: LibraryBuildingFilter, roles: ["librarian"] },
] as const;

const statuses: { id: LeaveStatus; name: string }[] = [
  { id: "waiting_approval", name: "Menunggu" },
  { id: "approved", name: "Di Setujui" },
  { id: "rejected", name: "Di Tolak" },
];
const excuses: { id: Excuse; name: string }[] = [
  { id: "permission", name: "Cuti" },
  { id: "sick", name: "Sakit" },
];

interface LeaveFiltersProps {
  params: LeaveParams;
  filter: LeaveFilter;
  onChange: (part: LeaveFilter) => void;
}

export const LeaveFilters = ({ params, filter, onChange }: LeaveFiltersProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={{ flexGrow: 0 }}
    contentContainerStyle={{ gap: 8, padding: 16 }}
  >
    {places.map(
      ({ list, field, Filter, roles }) =>
        (roles as readonly string[]).includes(params.role) && (
          <Filter
            key={field}
            selected={filter[field]}
            setSelected={(id) => onChange({ [field]: id })}
            available={optionsOf(params, list).map(({ id }) => id)}
          />
        ),
    )}
    <ChoiceChip
      title="Pilih Status"
      label="Semua Status"
      choices={statuses}
      selected={filter.status}
      setSelected={(status) => onChange({ status })}
    />
    <ChoiceChip
      title="Pilih Tipe"
      label="Semua Tipe"
      choices={excuses}
      selected={filter.excuse}
      setSelected={(excuse) => onChange({ excuse })}
    />
  </ScrollView>
);
