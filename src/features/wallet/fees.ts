/** What leaves the savings besides the amount of a transfer; the stand-in services charge the same. */
export const ADMIN_FEE = 500;

/** What a bank asks for a transfer of so much. */
export const bankFee = (amount: number): number => (amount >= 2_000_000 ? 4500 : 4000);
