import { typedAmount } from "../../helpers/typed";

/** The whole number in a text that was typed or pasted; nothing for one of too many digits. */
export function typedNumber(text: string, limit: number): number | undefined {
  const digits = typedAmount(text);
  return digits.length < limit ? Number(digits) : undefined;
}
