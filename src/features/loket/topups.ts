import { emblem } from "./emblem";
import type { TopupProvider } from "./records";

const rows = (type: TopupProvider["type"], names: Record<string, string>): TopupProvider[] =>
  Object.entries(names).map(([code, name]) => ({ type, name, code, image: emblem(code.toLowerCase()) }));

export const ewallets = rows("ewallet", {
  LNKJ: "LinkAja",
  OVO: "OVO",
  DNA: "DANA",
  GPC: "GOPAY Customer",
  SHP: "ShopeePay",
});

export const emoneys = rows("emoney", { EMM: "E-Money Mandiri", BRZZ: "BRIZZI", TPCS: "TapCash" });

/** The provider of a product. The product's code is the provider's code with digits added. */
export const providerOf = (product_code?: string | null): TopupProvider | undefined =>
  [...ewallets, ...emoneys].find(({ code }) => code === product_code?.replace(/\d/g, ""));
