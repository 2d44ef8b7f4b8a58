import type { LoketTransaction } from "../../wallet";

interface Status {
  text: string;
  color: string;
}

const finished: Status = { text: "Selesai", color: "#2f7d2e" };
const running: Status = { text: "Dalam Proses", color: "#8a6d00" };
const failed: Status = { text: "Gagal", color: "#DC143C" };

/** The status of a transaction in the list. Its receipt tells the status in more detail. */
export function listStatus({ status_level, status_provider }: LoketTransaction): Status {
  const level = Number(status_level);
  if (level === 3 || level === 5) return failed;
  return level === 2 && String(status_provider) !== "00" ? running : finished;
}
