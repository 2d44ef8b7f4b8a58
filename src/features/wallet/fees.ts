/** The fee for a transfer to a shop or a pupil's card, in rupiah. The stand-in services take it from here, too. */
export const ADMIN_FEE = 500;

/** The fee for a transfer of this amount to a bank, in rupiah. */
export const bankFee = (amount: number): number => (amount >= 2_000_000 ? 4500 : 4000);
