/**
 * The digits of an amount that was typed or pasted: 100000 for "Rp 100.000,00". While typing, the dots between thousands
 * may stand anywhere: "100.00" is 100.000 without its last digit.
 */
export const typedAmount = (text: string): string =>
  text.replace(/(\d{3}),\d{0,2}\D*$|([\d,]\d{3})\.\d{1,2}\D*$/, "$1$2").replace(/\D/g, "");

/** A decimal number as it is typed, its comma as a point: "7." on the way to "7.5". Nothing for any other text. */
export const typedDecimal = (text: string): string | undefined =>
  /^(\d+[.,]?\d*)?$/.test(text) ? text.replace(",", ".") : undefined;
