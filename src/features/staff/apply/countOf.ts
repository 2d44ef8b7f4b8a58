/** For example "2 Sekolah & 1 Asrama terpilih", or an empty text while nothing is chosen. */
export function countOf(places: { kind: string }[], schools: string): string {
  const count = (kind: string, words: string) => {
    const number = places.filter((place) => place.kind === kind).length;
    return number ? [`${number} ${words}`] : [];
  };
  const counts = [...count("schools", schools), ...count("dormitories", "Asrama")];
  return counts.length ? `${counts.join(" & ")} terpilih` : "";
}
