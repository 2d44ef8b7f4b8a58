/** A browser can't tell whether WhatsApp is installed; this page can. It wants the digits alone. */
export const whatsappLink = (phone: string, text: string): string =>
  `https://wa.me/${phone.replace(/\D/g, "")}?text=${encodeURIComponent(text)}`;
