/** Adds a font, which the browser loads when a text first needs it. If that fails, the font is added again later. */
export function offer(name: string, address: string | number) {
  const font = new FontFace(name, `url(${address})`, { display: "block" });
  document.fonts.add(font);
  font.loaded.catch(() => {
    document.fonts.delete(font);
    setTimeout(offer, 5000, name, address);
  });
}
