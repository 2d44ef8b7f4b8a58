/** What a run to fetch pupils and one to bring them differ in. */
export const ways = {
  pickup: {
    /** What follows the choice of a dormitory. */
    stages: ["roll", "proof"],
    start: "Jemput",
    verb: "jemput",
    /** Once everybody is on the roll, the run can be … */
    allows: "dilanjut",
    proof: "Bukti Penjemputan",
    status: "picked_up",
  },
  delivery: {
    stages: ["proof", "roll"],
    start: "Antar",
    verb: "antar",
    allows: "di selesaikan",
    proof: "Bukti Pengataran",
    status: "sent",
  },
} as const;

export type WayName = keyof typeof ways;
export type Way = (typeof ways)[WayName];
