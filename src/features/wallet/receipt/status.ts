import type { Color } from "../../../core/theme";

interface Status {
  remark: string;
  color: Color;
}

const finished: Status = { remark: "Selesai", color: "success" };
const levels: Record<number, Status> = {
  1: { remark: "Menunggu Proses", color: "info" },
  2: { remark: "Dalam Proses", color: "warning" },
  3: { remark: "Gagal", color: "danger" },
  4: { remark: "Sukses", color: "success" },
  5: { remark: "Gagal", color: "danger" },
};

/**
 * Whether a purchase or bill payment has succeeded. Level 2 is a success if the provider says "00". Other movements of
 * money have no level, and are always finished.
 */
export function getTransactionStatus(status_level?: number | string | null, provider?: string): Status {
  const level = Number(status_level);
  return levels[level === 2 && provider === "00" ? 4 : level] ?? finished;
}
