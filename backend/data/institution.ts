const partner = (code: string, id: string, name: string, organization: string, dorm: number) => ({
  package_name: `id.orvane.app.lumora${id}`,
  package_dorm: dorm,
  name,
  organization,
  code,
  logo: `/assets/pictures/logo-${code}.svg`,
  logo_no_text: `/assets/pictures/logo-${code}.svg`,
  admin_phone: `62812000010${dorm}`,
});

export const partners = [
  partner("101", ".vanora.baitulvanora.sendang.sendangraya", "Dunavi", "PP. Baitul Vanora, Sendangraya", 1),
  partner("102", "", "Lumora", "Lumora", 2),
  partner("103", ".darulmerana", "Merana", "PP. Darul Merana, Lembahjati", 3),
  partner("104", ".nurulkasava", "Kasava", "PP. Nurul Kasava, Tirtasari", 4),
  partner("100", ".demo", "Lumora Demo", "Pesantren Contoh", 5),
];

export const contacts = [
  { type: "whatsapp", name: "WhatsApp Admin", destination: "6281200000101" },
  { type: "gmail", name: "Email", destination: "bantuan@lumora.example" },
  { type: "instagram", name: "Instagram", destination: "https://instagram.example/lumora" },
  { type: "web", name: "Website", destination: "https://lumora.example" },
];

export interface Notice {
  id: number;
  title: string;
  content: string;
  /** Which page opens when the user taps the notice. Empty if none does. */
  click_action: string;
  /** The pupil whose guardians get the notice. Without a pupil all users get it. */
  student_id?: number;
  activity_id?: number;
  image?: string;
  created_on: string;
}

export const notices: Notice[] = [
  {
    id: 6,
    title: "Hasil pemeriksaan kesehatan",
    content: "Klinik telah memeriksa Aisyah Ramadhan.",
    click_action: "student_medical",
    student_id: 31,
    created_on: "2026-12-01 10:15:00",
  },
  {
    id: 5,
    title: "Hasil pemeriksaan kesehatan",
    content: "Klinik telah memeriksa Hafidz Hakim.",
    click_action: "student_medical",
    student_id: 63,
    created_on: "2026-12-01 09:30:00",
  },
  {
    id: 1,
    title: "Tagihan Syahriah",
    content: "Tagihan Syahriah bulan ini sudah terbit.",
    click_action: "student_billing",
    student_id: 63,
    created_on: "2026-11-30 08:00:00",
  },
  {
    id: 2,
    title: "Libur semester",
    content: "Penjemputan santri dibuka hari Sabtu pukul 08.00 sampai 15.00 WIB.",
    click_action: "",
    image: "/assets/pictures/gedung-4.svg",
    created_on: "2026-11-28 13:30:00",
  },
  {
    id: 3,
    title: "Selamat datang",
    content: "Terima kasih telah bergabung.",
    click_action: "",
    created_on: "2026-11-20 09:15:00",
  },
  {
    id: 4,
    title: "Pertemuan Wali Santri",
    content: "Jangan lupa melakukan presensi di tempat kegiatan.",
    click_action: "attendance_activity_detail",
    student_id: 63,
    activity_id: 3,
    created_on: "2026-11-15 07:00:00",
  },
];

/** A few villages, each with the position of its middle. For the services, every position lies in the nearest one. */
export const places = [
  ["Jawa Tengah", "KOTA SEMARANG", "Gunungpati", "Sekaran", -7.05, 110.39],
  ["Jawa Tengah", "KABUPATEN KENDAL", "Kaliwungu", "Krajankulon", -6.96, 110.25],
  ["DI Yogyakarta", "KOTA YOGYAKARTA", "Kotagede", "Prenggan", -7.82, 110.4],
  ["Jawa Barat", "KOTA BANDUNG", "Coblong", "Dago", -6.88, 107.61],
  ["DKI Jakarta", "KOTA JAKARTA PUSAT", "Menteng", "Menteng", -6.2, 106.83],
  ["Jawa Timur", "KOTA SURABAYA", "Wonokromo", "Jagir", -7.3, 112.74],
].map(([province_name, city_name, district_name, village_name, lat, long], index) => ({
  province_id: 30 + index,
  province_name: String(province_name),
  city_id: 300 + index,
  city_name: String(city_name),
  district_id: 3000 + index,
  district_name,
  village_id: 30_000 + index,
  village_name,
  village_lat: Number(lat),
  village_long: Number(long),
}));

/** The village nearest to a position. Without a position, the institution's own village. */
export const placeAt = (lat: unknown, long: unknown) => {
  const home = places[0] as (typeof places)[number];
  const [x, y] = [Number(lat), Number(long)];
  if (!x && !y) return home;
  const far = (place: typeof home) => Math.hypot(place.village_lat - x, place.village_long - y);
  return places.reduce((nearest, place) => (far(place) < far(nearest) ? place : nearest), home);
};
