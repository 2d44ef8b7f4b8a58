/** How a run that fetches pupils differs from one that drops them off. */
export const ways = {
  pickup: {
    /** In this order, after the choice of a dormitory. */
    stages: ["roll", "proof"],
    start: "Jemput",
    verb: "jemput",
    /** What the driver can do once every pupil is marked. */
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
