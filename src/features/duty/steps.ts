import type { MenuChoice } from "../../components/page/MenuButton";
import type { Color } from "../../core/theme";

export interface Step {
  key: string;
  label: string;
  color?: Color;
}

export const mealSteps: Step[] = [
  { key: "delivered", label: "Diantar" },
  { key: "eating", label: "Proses Makan" },
  { key: "returned_utensils", label: "Pengembalian Alat" },
];

export const laundrySteps: Step[] = [
  { key: "washed", label: "Dicuci" },
  { key: "dried", label: "Dijemur" },
  { key: "ironed", label: "Disetrika" },
  { key: "packed", label: "Dipacking" },
];

/** How pupils can be marked on a run. */
export const shuttleStatuses: Step[] = [
  { key: "success", label: "Sukses", color: "success" },
  { key: "fail", label: "Gagal", color: "danger" },
  { key: "not_served", label: "Belum", color: "greyDark" },
];

/** Empty for a step that isn't in the table. */
export const labelOf = (steps: Step[], key?: string): string => steps.find((step) => step.key === key)?.label ?? "";

/** A menu of the steps, with a mark at the present one. */
export const stepChoices = (steps: Step[], now: string, onChoose: (key: string) => void): MenuChoice[] =>
  steps.map(({ key, label, color }) => ({ label, color, checked: key === now, onPress: () => onChoose(key) }));
