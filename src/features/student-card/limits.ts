import type { Period } from "./requests";

/** The periods for which a limit can hold. `label` names the period in the form, `unit` stands behind the amount. */
export const periods: Record<Period, { label: string; unit: string }> = {
  daily: { label: "Harian", unit: "hari" },
  weekly: { label: "Mingguan", unit: "minggu" },
  monthly: { label: "Bulanan", unit: "bulan" },
};
