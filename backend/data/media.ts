/** What the institution publishes: news, articles, banners, and the events and talks of its video channel. */

type Story = [scene: string, title: string, summary: string];

const news: Story[] = [
  ["masjid", "Santri Baitul Vanora menggelar khataman Quran", "Sebanyak 84 santri menyelesaikan hafalan 30 juz."],
  ["gedung", "Perpustakaan baru dibuka untuk seluruh santri", "Ruang baca dua lantai ini memuat lima ribu judul buku."],
  ["bukit", "Kemah santri di lereng Sendangraya", "Tiga hari belajar kemandirian, navigasi, dan kerja sama."],
  ["kitab", "Lomba baca kitab kuning tingkat provinsi", "Dua santri meraih juara pertama dan ketiga."],
  ["gedung", "Pendaftaran peserta didik baru telah dibuka", "Gelombang pertama berlangsung sampai akhir bulan."],
  ["bukit", "Gotong royong menanam seribu pohon", "Santri dan warga menghijaukan bantaran sungai bersama."],
  ["masjid", "Renovasi masjid memasuki tahap akhir", "Serambi timur dapat dipakai kembali mulai pekan depan."],
  ["kitab", "Jadwal ujian akhir semester diumumkan", "Wali santri dapat melihat jadwal lengkap di aplikasi."],
  ["gedung", "Klinik pesantren menambah jam layanan", "Kini dokter gigi hadir setiap Selasa dan Kamis."],
  ["bukit", "Tim futsal santri melaju ke babak final", "Pertandingan penentuan digelar Ahad pagi."],
  ["masjid", "Peringatan Maulid Nabi berlangsung khidmat", "Ribuan jamaah memenuhi halaman utama pesantren."],
  ["kitab", "Kelas menulis untuk santri kelas akhir", "Karya terbaik akan diterbitkan dalam satu buku."],
  ["gedung", "Dapur pesantren meraih sertifikat laik sehat", "Menu harian kini disusun bersama ahli gizi."],
  ["bukit", "Panen raya kebun santri", "Hasil panen dibagikan kepada warga sekitar pesantren."],
  ["masjid", "Kajian wali santri setiap Ahad pertama", "Pertemuan membahas pendampingan anak di rumah."],
  ["kitab", "Beasiswa bagi santri berprestasi", "Dua puluh santri menerima bantuan biaya pendidikan."],
  ["gedung", "Laboratorium komputer diperbarui", "Empat puluh perangkat baru siap digunakan."],
  ["bukit", "Santri belajar mitigasi bencana", "Simulasi gempa diikuti seluruh asrama."],
  ["masjid", "Pelatihan muadzin dan bilal", "Peserta belajar langsung dari para pengasuh."],
  ["kitab", "Bazar buku murah di halaman pesantren", "Potongan harga berlaku selama empat hari."],
  ["gedung", "Koperasi pesantren membuka gerai kedua", "Pembayaran cukup memakai kartu santri."],
  ["bukit", "Kunjungan belajar ke sentra kopi", "Santri mengenal usaha dari kebun hingga cangkir."],
  ["masjid", "Pesantren kilat untuk pelajar umum", "Kegiatan terbuka bagi siswa sekolah di sekitar."],
  ["kitab", "Alumni berbagi kisah kuliah di luar negeri", "Sesi tanya jawab berlangsung hangat."],
  ["gedung", "Layanan antar jemput santri diperluas", "Dua rute baru melayani kecamatan tetangga."],
];

const html = (summary: string) =>
  `<p>${summary}</p><p>Kegiatan ini merupakan bagian dari program <b>PP. Baitul Vanora, Sendangraya</b>. Keterangan lebih lanjut tersedia di <a href="https://lumora.example">situs resmi</a>.</p><ul><li>Terbuka untuk seluruh santri</li><li>Didampingi para asatidz</li></ul>`;

const item = ([scene, title, summary]: Story, index: number) => ({
  id: index + 1,
  title,
  image: `/assets/pictures/${scene}-${index + 1}.svg`,
  description: html(summary),
  // One story a day, the latest first.
  created_on: new Date(Date.UTC(2026, 10, 30 - index, 8, 15)).toISOString().slice(0, 19).replace("T", " "),
});

export const newsItems = news.map(item);

export const articles = [["kitab", "Adab menuntut ilmu", "Ilmu mendatangi mereka yang menjaga adab kepada guru."]].map(
  (story) => item(story as Story, 0),
);

export const banners = [
  { scene: "gedung", name: "Pendaftaran Santri Baru", text: "Daftarkan putra-putri Anda langsung dari aplikasi." },
  { scene: "masjid", name: "Wakaf Serambi Masjid", text: "Mari lengkapi serambi timur masjid pesantren." },
  { scene: "bukit", name: "Kemah Santri", text: "Catat tanggalnya dan siapkan perlengkapan anak Anda." },
].map(({ scene, name, text }, index) => ({
  id: index + 1,
  name,
  image: `/assets/pictures/${scene}-${index + 40}.svg`,
  description: html(text),
}));

const event = (id: number, video_type: string, title: string, scene: string, video_id = "") => ({
  id,
  title,
  image: `/assets/pictures/${scene}-${id + 50}.svg`,
  video_id,
  video_type,
  channel_name: "Baitul Vanora TV",
  published: `2026-11-${String(29 - id).padStart(2, "0")} 14:30:00`,
  description: html(title),
});

export const events = [
  event(1, "live", "Siaran langsung: Pengajian Ahad Pagi", "masjid", "contoh-0001"),
  event(2, "headline", "Haflah akhir tahun santri", "gedung", "contoh-0002"),
  event(3, "", "Tips belajar di asrama", "kitab"),
];

export const talks = [
  event(11, "headline", "Menjaga lisan di media sosial", "masjid", "contoh-0011"),
  event(12, "", "Keutamaan shalat berjamaah", "masjid", "contoh-0012"),
  event(13, "", "Birrul walidain", "kitab"),
];

/** Pictures with a piece of advice. */
export const quotes = Array.from({ length: 14 }, (_, index) => ({
  id: index + 1,
  image: `/assets/pictures/${["masjid", "bukit", "kitab"][index % 3]}-${index + 80}.svg`,
}));
