import { withoutDots } from "../../helpers/money";

/** The whole number in a text that was typed or pasted; nothing for one of too many digits. */
export function typedNumber(text: string, limit: number): number | undefined {
  const digits = withoutDots(text).replace(/\D/g, "");
  return digits.length < limit ? Number(digits) : undefined;
}
