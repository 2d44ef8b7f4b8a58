/** The PDF files to which made-up records refer. Each is written when a request asks for it. */

const texts: Record<string, string[]> = {
  "hasil-pemeriksaan": [
    "Klinik Baitul Vanora, Sendangraya",
    "Hasil Pemeriksaan",
    "Suhu badan: 38,4 C",
    "Tekanan darah: 110/70",
    "Anjuran: istirahat dua hari dan banyak minum air putih.",
  ],
  "catatan-konseling": [
    "Ruang Konseling Baitul Vanora",
    "Catatan Konseling",
    "Rencana belajar disusun bersama wali kelas.",
  ],
  "contoh-buku": ["Pustaka Baitul Vanora", "Contoh Buku", "Isi buku ini hanya contoh."],
};

/** Puts PDF objects together to a file. They are numbered from 1, and the first one is the file's root. */
function fileOf(objects: string[]): string {
  let file = "%PDF-1.4\n";
  const places = objects.map((object, index) => {
    const start = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(start).padStart(10, "0")} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join("")}`;
  return `${file}${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

/** The content of the PDF file with this name; undefined if there is none. Each file has two pages. */
export function writeDocument(name: string): string | undefined {
  const lines = Object.hasOwn(texts, name) ? texts[name] : undefined;
  if (!lines) return undefined;
  const pages = [lines, ["Halaman 2", "Dokumen ini dibuat secara otomatis."]];
  const page = (contents: number) =>
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F 3 0 R >> >> /Contents ${contents} 0 R >>`;
  const content = (rows: string[]) => {
    const text = `BT /F 20 Tf 30 TL 60 760 Td ${rows.map((row) => `(${row}) Tj T*`).join(" ")} ET`;
    return `<< /Length ${text.length} >>\nstream\n${text}\nendstream`;
  };
  return fileOf([
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [4 0 R 5 0 R] /Count 2 >>",
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>",
    page(6),
    page(7),
    ...pages.map(content),
  ]);
}
