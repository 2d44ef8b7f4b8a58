const activity = (id: number, title: string, school_name: string, date_start: string, description = "") => ({
  id,
  title,
  school_name,
  location: "Aula Baitul Vanora, Sendangraya",
  date_start,
  description,
});

/** Events to which the schools invite parents, the latest first. */
export const activities = [
  activity(
    5,
    "Pembagian Rapor Semester Ganjil",
    "SMP Baitul Vanora",
    "2026-12-19 08:00:00",
    "Mohon hadir tepat waktu.",
  ),
  activity(4, "Parenting: Mendampingi Anak di Era Digital", "SMA Baitul Vanora", "2026-12-05 09:00:00"),
  activity(3, "Pertemuan Wali Santri", "SMP Baitul Vanora", "2026-11-15 08:30:00", "Membahas jadwal ujian."),
  activity(2, "Pentas Seni Santri", "SD Baitul Vanora", "2026-10-24 19:00:00", "Terbuka bagi seluruh keluarga."),
  activity(1, "Kerja Bakti Bersama", "SMA Baitul Vanora", "2026-09-13 07:00:00", "Harap membawa alat kebersihan."),
];
