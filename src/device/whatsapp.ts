/** The address of a chat in WhatsApp. It can't be opened on a phone without WhatsApp. */
export const whatsappLink = (phone: string, text: string): string =>
  `whatsapp://send?text=${encodeURIComponent(text)}&phone=${encodeURIComponent(phone)}`;
