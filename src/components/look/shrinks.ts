/** Makes an amount smaller until it fits into one line, so that it never loses its end. */
export const shrinks = { numberOfLines: 1, adjustsFontSizeToFit: true };
