/** A browser fetches a font with its first letter, but tries only once. */
export function offer(name: string, address: string | number) {
  const font = new FontFace(name, `url(${address})`, { display: "block" });
  document.fonts.add(font);
  font.loaded.catch(() => {
    document.fonts.delete(font);
    setTimeout(offer, 5000, name, address);
  });
}
