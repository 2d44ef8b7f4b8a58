import type { IconName } from "../../../components/look/Icons";

/** A status in the alumni feed. The feed shows the samples below until there is a service for it. */
export interface AlumniPost {
  id: number;
  nama: string;
  date: string;
  avatar: number;
  status: string;
  image?: number;
}

const people = {
  woman: require("../../../assets/profession/mahasiswa.png") as number,
  man: require("../../../assets/profession/ustadz.png") as number,
};

export const author = { nama: "Rahma Azzahra", avatar: people.woman, place: "Gunungpati, Semarang" };

export const posts: AlumniPost[] = [
  {
    id: 1,
    nama: "Fadhil Ramadhan",
    date: "Hari ini, 09.15 WIB",
    avatar: people.man,
    status: "Reuni angkatan kami berlangsung meriah. Sampai jumpa tahun depan!",
    image: require("../../../assets/profession/alumni.png"),
  },
  {
    id: 1,
    nama: "Nisa Khairunnisa",
    date: "Kemarin, 16.40 WIB",
    avatar: people.woman,
    status: "Perpustakaan pondok kini punya ruang baca baru. Terima kasih kepada semua yang telah membantu.",
    image: require("../../../assets/profession/librarian.png"),
  },
  {
    id: 1,
    nama: "Yusuf Hidayatullah",
    date: "Kemarin, 07.30 WIB",
    avatar: people.man,
    status: "Ada yang tahu kabar teman-teman kamar Ibnu Sina?",
  },
];

export interface StatusMood {
  id: number;
  nama: string;
  icon: IconName<"MaterialCommunityIcons">;
}

export const statusMoods: StatusMood[] = [
  { id: 1, nama: "Senyum Lebar", icon: "emoticon-excited-outline" },
  { id: 2, nama: "Gembira", icon: "emoticon-happy-outline" },
  { id: 3, nama: "Tertawa Lepas", icon: "emoticon-lol-outline" },
  { id: 7, nama: "Lelah", icon: "emoticon-neutral-outline" },
  { id: 8, nama: "Sedih", icon: "emoticon-sad-outline" },
];
