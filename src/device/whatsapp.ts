/** Opens a chat in the installed WhatsApp; it fails on a phone without one. */
export const whatsappLink = (phone: string, text: string): string =>
  `whatsapp://send?text=${encodeURIComponent(text)}&phone=${encodeURIComponent(phone)}`;
