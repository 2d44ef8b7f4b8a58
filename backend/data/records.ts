/** The records that staff have written about pupils when the services start. */
import { formatDateTime } from "../../src/helpers/dates";

/** Kinds of records. A guardian who replies to a record names its kind by the same words. */
export type RecordKind = "medical" | "counseling" | "permit" | "security" | "achievement" | "attendance";

export interface StoredRecord {
  id: number;
  kind: RecordKind;
  student_id: number;
  /** 1 if the author lets guardians read the record. */
  published: 0 | 1;
  guardian_reply: string;
  [field: string]: unknown;
}

type Entry = [kind: RecordKind, daysAgo: number, fields: (day: string) => Record<string, unknown>];

const doctor = { hospital_name: "Klinik Baitul Vanora", doctor_uid: 7, doctor_name: "Ratna Wulandari" };
const checkup = (daysAgo: number, fields: object): Entry => [
  "medical",
  daysAgo,
  (day) => ({ ...doctor, type_checkup: "light", date_checkup: day.slice(0, 10), ...fields }),
];
const moderate = { type_checkup: "moderate" };

const topics = ["Adaptasi di asrama", "Manajemen waktu", "Pertemanan", "Semangat belajar", "Rencana setelah lulus"];
const counselling = (number: number, daysAgo: number, fields = {}): Entry => [
  "counseling",
  daysAgo,
  (day) => ({
    counsellor_id: 7,
    topic: `${topics[number % topics.length]} (${number})`,
    date_start: day,
    notes: "Ananda terbuka bercerita dan sudah punya langkah berikutnya.",
    ...fields,
  }),
];

const permit = (daysAgo: number, approval: string, note: string, remarks: string): Entry => [
  "permit",
  daysAgo,
  (day) => ({ officer_id: 2, note, remarks, date_start: day, date_end: day, approval }),
];

const presence = (daysAgo: number, status: string, for_subject: string): Entry => [
  "attendance",
  daysAgo,
  (day) => ({ for_subject, by_uname: "Ahmad Fauzan", created_on: day, status }),
];

const file = (file_1: string, file_1_type?: string) => ({ file_1, file_1_type });

const hafidz: Entry[] = [
  checkup(2, {
    ...moderate,
    ...file("/assets/documents/hasil-pemeriksaan.pdf", "doc"),
    diseases: "Demam",
    diagnose: "Infeksi saluran napas ringan",
    medicine_items: "Parasetamol 3 x 1",
    notes: "Istirahat dua hari di klinik.",
  }),
  checkup(20, {
    ...moderate,
    ...file("/assets/pictures/pria-63.svg", "img"),
    diseases: "Luka lecet di siku",
    diagnose: "Luka luar",
    medicine_items: "Salep antiseptik",
    notes: "Perban diganti setiap pagi.",
  }),
  checkup(45, { diseases: "Sakit kepala", notes: "Kurang tidur." }),
  checkup(50, { diseases: "Pemeriksaan berkala", notes: "Belum dibagikan kepada wali.", published: 0 }),
  ...Array.from({ length: 25 }, (_, index) =>
    counselling(25 - index, 3 + index * 6, index === 1 ? file("/assets/documents/catatan-konseling.pdf") : {}),
  ),
  permit(1, "pending", "Acara keluarga", "Dijemput ayah setelah shalat Jumat."),
  permit(30, "approved", "Periksa gigi", "Kembali sebelum Maghrib."),
  permit(60, "rejected", "Menonton pertandingan", "Bertepatan dengan ujian."),
  [
    "security",
    12,
    (day) => ({
      security_id: 8,
      offense_type: "Terlambat kembali ke asrama",
      date: day.slice(0, 10),
      notes: "Kembali pukul 21.40.",
      penalty: "Membersihkan halaman asrama.",
      image: "/assets/pictures/gedung-8.svg",
    }),
  ],
  [
    "achievement",
    25,
    (day) => ({
      teacher_id: 2,
      type: "nonacademic",
      title: "Juara 2 Lomba Pidato",
      notes: "Tingkat kabupaten.",
      date: day,
      file_1: "/assets/pictures/kitab-2.svg",
    }),
  ],
  presence(0, "present", "Shalat Subuh Berjamaah"),
  presence(1, "excused", "Kajian Kitab"),
  presence(2, "sick", "Olahraga Pagi"),
  presence(3, "absent", "Kerja Bakti"),
  presence(4, "late", "Shalat Subuh Berjamaah"),
];

const byPupil: Record<number, Entry[]> = {
  63: hafidz,
  128: [checkup(5, { diseases: "Batuk", notes: "Minum air hangat." }), presence(0, "present", "Tahfidz Pagi")],
  31: [checkup(1, { diseases: "Alergi debu", notes: "Kamar dibersihkan ulang." })],
};

export function records(): StoredRecord[] {
  const now = Date.now();
  const dayOf = (daysAgo: number) => formatDateTime(new Date(now - daysAgo * 86_400_000), "YYYY-MM-DD HH:mm:ss");
  return Object.entries(byPupil)
    .flatMap(([student, entries]) => entries.map((entry) => ({ student, entry })))
    .map(({ student, entry: [kind, daysAgo, fields] }, index) => ({
      ...{
        id: index + 1,
        kind,
        student_id: Number(student),
        published: 1,
        guardian_reply: "",
        created_on: dayOf(daysAgo),
      },
      ...fields(dayOf(daysAgo)),
    })) as StoredRecord[];
}
