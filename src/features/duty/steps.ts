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

/** How a driver can mark each pupil. */
export const shuttleStatuses: Step[] = [
  { key: "success", label: "Sukses", color: "success" },
  { key: "fail", label: "Gagal", color: "danger" },
  { key: "not_served", label: "Belum", color: "greyDark" },
];

/** The label of a step, or an empty text if the step isn't in the table. */
export const labelOf = (steps: Step[], key?: string): string => steps.find((step) => step.key === key)?.label ?? "";

/** A menu's entries, one for each step. The step with the key `now` has a check mark. */
export const stepChoices = (steps: Step[], now: string, onChoose: (key: string) => void): MenuChoice[] =>
  steps.map(({ key, label, color }) => ({ label, color, checked: key === now, onPress: () => onChoose(key) }));
