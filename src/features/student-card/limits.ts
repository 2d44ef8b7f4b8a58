import type { Period } from "./requests";

/** Over how long a limit counts: its name in the form, and what stands behind the amount. */
export const periods: Record<Period, { label: string; unit: string }> = {
  daily: { label: "Harian", unit: "hari" },
  weekly: { label: "Mingguan", unit: "minggu" },
  monthly: { label: "Bulanan", unit: "bulan" },
};
