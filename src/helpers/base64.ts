/** The standard Base64 encoding of a text's UTF-8 bytes. */
export const toBase64 = (text: string): string =>
  btoa(encodeURIComponent(text).replace(/%(..)/g, (_, byte) => String.fromCharCode(Number.parseInt(byte, 16))));
