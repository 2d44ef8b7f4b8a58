import type { SavingsAccount, SavingsProduct } from "../records";

export interface SavingsCard extends SavingsProduct {
  /** Missing while the user hasn't opened this kind of savings. */
  account?: SavingsAccount;
}

/** One card for each enabled product. Nothing but the place in both lists joins a product and an account. */
export const cardsOf = (products: SavingsProduct[], accounts: SavingsAccount[]): SavingsCard[] =>
  products.filter(({ enabled }) => enabled).map((product, index) => ({ ...product, account: accounts[index] }));

export const cardPictures: Record<string, number> = {
  eva: require("../../../assets/images/card_green_plain.png"),
  giropos: require("../../../assets/images/card_orange_plain.png"),
  bpd: require("../../../assets/images/card_red_plain.png"),
  syariah: require("../../../assets/images/card_blue_plain.png"),
};
