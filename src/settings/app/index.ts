/** The institution that this build serves. Another institution's build replaces this folder. */
import { contacts, cooperativeId } from "../environment";

export const MAIN_APP_NAME = "Lumora";
export const BRANCH_APP_TYPE = "Pesantren";
export const BRANCH_STUDENT_TYPE = "Santri";
export const BRANCH_KOPERASI_TYPE = "Kopontren";
export const BRANCH_BILLING_NAME = "Syahriah";
export const BRANCH_BILLING_NAME_LOWER = "Syahriah";
export const BRANCH_STUDENT_ID_TYPE = "NIS";
export const BRANCH_STUDENT_ID_NUMBER_ONLY = true;
export const PSB_REMARK = "Daftar Peserta Didik Baru";

export const THEME = { primary: "#454545", primaryLight: "#8f8f8f", primaryLightest: "#ececec", secondary: "#E0D724" };

export const LOGO = {
  square: require("./logo.png"),
  square_white: require("./logo_white.png"),
  horizontal: require("./logo_horizontal.png"),
};
export const IMAGES = { bg: require("./bg.png") };

export const FEATURES = [
  "Kampus",
  "Konseling",
  "Nilai",
  "Mengaji",
  "Prestasi",
  "Presensi",
  "Perizinan",
  "Pelanggaran",
  "Kesehatan",
  "Pengecekan Kelas",
  "Perwalian",
];

export const TABS = ["home", "islami", "loket", "profile"];

/**
 * The scheme in which donors support a child ("wali asuh"). If it has an `id`, its tile on the home screen leads
 * straight to the page on which the donor chooses the amount.
 */
export const WALI_ASUH: { id?: number; name: string; type: string } = { name: "RUVIA", type: "slot" };

export const APP_ROLES = [
  "Alumni",
  "Keamanan",
  "Wali",
  "Ustadz",
  "Guru",
  "Tutor",
  "Dosen",
  "Mahasiswa",
  "Paramedis",
  "Konselor",
  "Karyawan",
  "Pustakawan",
  "Petugas Piket",
  "Petugas Katering",
  "Petugas Laundry",
  "Sopir",
  ...(cooperativeId ? ["Kopontren"] : []),
];

export interface Branch {
  dorm_id?: number;
  name: string;
  app_name: string;
  app_id: string;
  native_app_id: string;
  icon: string;
  code: string;
  admin_phone: string;
  admin_email: string;
  playstore: string;
  website: string;
  released: boolean;
  faidana_id?: number;
  coop_id?: number;
  is_ppdb: boolean;
  is_alumni: boolean;
  xendit_prefix: string;
  xendit_bca: string;
  is_ziswaf: boolean;
  with_payment_cart: boolean;
}

const app_id = "id.orvane.app.lumora.vanora.baitulvanora.sendang.sendangraya";

/** `playstore` is missing here: core/branchConfig.ts adds it, since it depends on the installed application. */
export const BRANCH: Omit<Branch, "playstore"> = {
  name: "PP. Baitul Vanora, Sendangraya",
  app_name: "Dunavi",
  app_id,
  native_app_id: app_id,
  icon: contacts.logo,
  code: "101",
  admin_phone: contacts.phone,
  admin_email: contacts.email,
  website: contacts.website,
  released: true,
  coop_id: cooperativeId ? Number(cooperativeId) : undefined,
  is_ppdb: true,
  is_alumni: true,
  xendit_prefix: contacts.transferCode,
  xendit_bca: contacts.transferAccount,
  is_ziswaf: true,
  with_payment_cart: true,
};

export interface CustomerService {
  type: string;
  name?: string;
  destination?: string;
}

export const CUSTOMER_SERVICES: CustomerService[] = [
  { type: "whatsapp", name: "WhatsApp", destination: contacts.phone },
  { type: "gmail", name: "Gmail ", destination: contacts.email },
  { type: "facebook", name: "Facebook " },
  { type: "instagram", name: "Instagram ", destination: contacts.instagram },
  { type: "youtube", name: "Youtube ", destination: contacts.youtube },
  { type: "tiktok", name: "Tiktok" },
  { type: "twitter", name: "Twitter" },
  { type: "maps", name: "Maps" },
  { type: "web", name: "Web", destination: contacts.website },
];
