/** What the user enters about their income and wealth: amounts in rupiah, and gold in whole grams. */
const nothing = { income: 0, bonus: 0, gold: 0, cash: 0, assets: 0, debts: 0 };
export type Means = typeof nothing;

export interface Zakat {
  /** The code of the chosen kind: "harta" is the zakat on wealth, "penghasilan" on income, "fitrah" that of Ramadan. */
  kind: string;
  /** The zakat on wealth is worked out from `means`. Otherwise the user types the amount. */
  automatic: boolean;
  means: Means;
  /** The amount that the user has typed. It counts until they change one of the means. */
  typed?: number;
}

export type ZakatStep = Pick<Zakat, "kind"> | { means: Partial<Means> } | { typed: number } | { automatic: boolean };

export const newZakat = (kind = ""): Zakat => ({ kind, automatic: false, means: nothing });

/** Whether the user types the amount of this kind of zakat. */
export const isTyped = ({ kind, automatic }: Zakat): boolean => kind === "fitrah" || (kind === "harta" && !automatic);

/** 2.5 %, in whole rupiah. It is 0 if the debts are larger than the wealth. */
const share = (wealth: number) => Math.max(0, Math.trunc((wealth * 25) / 1000)) || 0;

/** The amount that the user sees and pays. Only the zakat on wealth needs the price of a gram of gold. */
export function zakatOf({ kind, automatic, means, typed }: Zakat, goldPrice?: number): number {
  if (typed !== undefined) return typed;
  const { income, bonus, gold, cash, assets, debts } = means;
  if (kind === "penghasilan") return share(income + bonus);
  if (kind !== "harta" || !automatic || !goldPrice) return 0;
  return share(gold * goldPrice + cash + assets - debts);
}

/** The user's means, if their zakat changes with the price of gold. */
export const meansInGold = ({ means, typed }: Zakat) => (typed === undefined && means.gold ? means : undefined);

/** The zakat after the user has changed something. */
export function after(zakat: Zakat, step: ZakatStep, goldPrice?: number): Zakat {
  if ("kind" in step) return newZakat(step.kind);
  if ("means" in step) return { ...zakat, means: { ...zakat.means, ...step.means }, typed: undefined };
  if ("typed" in step) return { ...zakat, ...step };
  // The amount stays when the user changes between typing and working out. If the price of gold is still missing, there
  // is no amount to keep, and it is worked out later.
  const waits = zakat.automatic && !goldPrice;
  return { ...zakat, ...step, typed: waits ? zakat.typed : zakatOf(zakat, goldPrice) };
}
