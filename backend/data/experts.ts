import type { ExpertQuestion, ExpertTopic, LibraryBook } from "../../src/features/islami/records";

/** The topics of questions and booklets. */
export const topics: ExpertTopic[] = ["Akhlak", "Fikih", "Keluarga", "Muamalah", "Sejarah"].map((name, index) => ({
  id: index + 1,
  name,
}));

/** The topics with these ids, in the fields that questions and booklets have for them. */
export const topicsOf = (ids: unknown[]) =>
  topics.filter(({ id }) => ids.includes(id)).map(({ id, name }) => ({ topic_id: id, topic_name: name }));

const USTADZ = "Ahmad Fauzan";

/**
 * Questions and answers are numbered examples: nobody should make up what an ustadz, a teacher of religion, has said.
 * The first question has no picture.
 */
const question = (_: unknown, index: number): ExpertQuestion => {
  const id = index + 1;
  const isAnswered = id % 3 !== 0;
  return {
    id,
    title: `Contoh pertanyaan ${id}`,
    description: `Contoh penjelasan untuk pertanyaan ${id}. ${"Teks ini hanya contoh, tanpa makna apa pun. ".repeat(id % 4)}`,
    thumbnail: id === 1 ? "" : `/assets/pictures/${id % 2 ? "kitab" : "masjid"}-${id}.svg`,
    learn_from_expert_topics: topicsOf([(id % topics.length) + 1, id % 2 && topics.length]),
    expert: isAnswered ? USTADZ : "",
    status: isAnswered ? "answered" : "",
    answer: isAnswered ? `Contoh jawaban ${id}` : "",
    answer_references: isAnswered ? `Contoh referensi ${id}` : "",
    // The accounts of Siti Rahmawati, Laila Nurhaliza and Wahyu Hidayat.
    inquirer_id: [1, 6, 13][id % 3] ?? 1,
  };
};

/** The latest question first. */
export const questions = (): ExpertQuestion[] => Array.from({ length: 23 }, question).reverse();

type Booklet = [title: string, author: string, ...topics: number[]];

const titles: Booklet[] = [
  ["Panduan Santri Baru", "Pengurus PP. Baitul Vanora", 1],
  ["Adab & Tata Tertib Asrama", "Pengurus Asrama Baitul Vanora", 1, 3],
  ["Sejarah Baitul Vanora", "Tim Penulis Lima Puluh Tahun Baitul Vanora", 5],
  ["Buku Saku Wali Santri", "Bagian Pengasuhan", 3],
  ["Mengenal Koperasi Pesantren", "Koperasi Baitul Vanora", 4],
  ["Kesehatan di Asrama", "Klinik Baitul Vanora"],
  ["Tata Cara Peminjaman Buku", "Perpustakaan Baitul Vanora"],
  ["Denah & Fasilitas Pesantren", "Bagian Umum", 5],
  ["Kegiatan Santri dalam Setahun", "Bagian Kesantrian", 1],
  ["Bercocok Tanam di Kebun Santri", "Kelompok Tani Santri", 4],
  ["Menulis untuk Majalah Dinding", "Kelas Menulis Baitul Vanora"],
  ["Kumpulan Cerita Alumni", "Ikatan Alumni Baitul Vanora", 3, 5],
];

export const booklets: LibraryBook[] = titles.map(([title, author, ...ids], index) => ({
  id: index + 1,
  title,
  author,
  cover: `/assets/pictures/kitab-${index + 1}.svg`,
  file: "/assets/documents/contoh-buku.pdf",
  learning_material_topics: topicsOf(ids),
}));
