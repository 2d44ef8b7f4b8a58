/** What the user says of their means: rupiah, and whole grams of gold. */
const nothing = { income: 0, bonus: 0, gold: 0, cash: 0, assets: 0, debts: 0 };
export type Means = typeof nothing;

export interface Zakat {
  /** The chosen kind's code. */
  kind: string;
  /** Wealth is worked out from the means, in place of a typed amount. */
  automatic: boolean;
  means: Means;
  /** The amount itself, as typed; it holds until one of the means changes. */
  typed?: number;
}

export type ZakatStep = Pick<Zakat, "kind"> | { means: Partial<Means> } | { typed: number } | { automatic: boolean };

export const newZakat = (kind = ""): Zakat => ({ kind, automatic: false, means: nothing });

/** Whether the amount itself is typed. */
export const isTyped = ({ kind, automatic }: Zakat): boolean => kind === "fitrah" || (kind === "harta" && !automatic);

/** 2.5 % in whole rupiah; who owes more than they have gives nothing. */
const share = (wealth: number) => Math.max(0, Math.trunc((wealth * 25) / 1000)) || 0;

/** The zakat that is shown, confirmed and paid. Only wealth that is worked out needs the price of a gram of gold. */
export function zakatOf({ kind, automatic, means, typed }: Zakat, goldPrice?: number): number {
  if (typed !== undefined) return typed;
  const { income, bonus, gold, cash, assets, debts } = means;
  if (kind === "penghasilan") return share(income + bonus);
  if (kind !== "harta" || !automatic || !goldPrice) return 0;
  return share(gold * goldPrice + cash + assets - debts);
}

/** What a step of the user's makes of the zakat. */
export function after(zakat: Zakat, step: ZakatStep, goldPrice?: number): Zakat {
  if ("kind" in step) return newZakat(step.kind);
  if ("means" in step) return { ...zakat, means: { ...zakat.means, ...step.means }, typed: undefined };
  if ("typed" in step) return { ...zakat, ...step };
  // The amount stays when the way to it changes. One that still waits for the price of gold is worked out later.
  const waits = zakat.automatic && !goldPrice;
  return { ...zakat, ...step, typed: waits ? zakat.typed : zakatOf(zakat, goldPrice) };
}
