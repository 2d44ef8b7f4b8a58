/**
 * The institution that this build serves. Another institution's build replaces this folder: this file with the words and
 * the features, `institution.json` with what phones and the website show before any code runs, and all pictures. Apart
 * from the pictures that this file names, these belong to the systems of phones and browsers:
 *
 * - `icon.png`, 1024 pixels wide, without transparent parts;
 * - `icon_android.png`, 1024 pixels wide, whose middle two thirds lie on the primary colour;
 * - `splash.png`, 1024 pixels wide, on white while a phone starts the application;
 * - `notification.png`, 96 pixels wide, white on a transparent ground;
 * - `favicon.png`, 48 pixels wide.
 */
import { contacts, cooperativeId } from "../environment";
import institution from "./institution.json";

/** The product's name, which is the same for all institutions. The institution's own is `app_name`. */
export const MAIN_APP_NAME = "Lumora";
export const BRANCH_APP_TYPE = "Pesantren";
export const BRANCH_STUDENT_TYPE = "Santri";
export const BRANCH_KOPERASI_TYPE = "Kopontren";
export const BRANCH_BILLING_NAME = "Syahriah";
export const BRANCH_BILLING_NAME_LOWER = "Syahriah";
export const BRANCH_STUDENT_ID_TYPE = "NIS";
export const BRANCH_STUDENT_ID_NUMBER_ONLY = true;
export const PSB_REMARK = "Daftar Peserta Didik Baru";

export const THEME = institution.colors;

export const LOGO = {
  square: require("./logo.png"),
  /** Drawn in white or black on the primary colour: only its shape counts. Browsers load it before anything else. */
  square_white: require("./logo_white.png"),
  /** Stands on white, and on a half-transparent white ground over `bg`. */
  horizontal: require("./logo_horizontal.png"),
};
/** Stands behind white texts: dark, 1170 by 660 pixels. */
export const IMAGES = { bg: require("./bg.png") };

/** Nothing reads this list. What users can do depends on their roles: to leave something out, shorten `APP_ROLES`. */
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

/** The tabs at the bottom. There is one more: "market", a shop with sample goods. */
export const TABS = ["home", "islami", "loket", "profile"];

/**
 * The scheme in which donors support a child ("wali asuh"). If it has an `id`, its tile on the home screen leads
 * straight to the page on which the donor chooses the amount.
 */
export const WALI_ASUH: { id?: number; name: string; type: string } = { name: "RUVIA", type: "slot" };

/** The roles that this build offers, by their names in core/roles.ts. */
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
  ...(cooperativeId ? (["Kopontren"] as const) : []),
] as const;

/** An institution. Nothing reads `native_app_id`, `icon`, `faidana_id` and `is_alumni`. */
export interface Branch {
  /** The id of its dormitories at the services. */
  dorm_id?: number;
  /** Its full name; `app_name` is the short one, under which people know the application. */
  name: string;
  app_name: string;
  app_id: string;
  native_app_id: string;
  icon: string;
  /** Its code at the services. */
  code: string;
  admin_phone: string;
  admin_email: string;
  playstore: string;
  website: string;
  /** False until the application is in the stores. */
  released: boolean;
  faidana_id?: number;
  coop_id?: number;
  /** Whether the home screen offers the admission of new pupils. */
  is_ppdb: boolean;
  is_alumni: boolean;
  xendit_prefix: string;
  xendit_bca: string;
  /** Whether the home screen offers zakat and donations. */
  is_ziswaf: boolean;
  /** Whether guardians can gather bills, and pay them together. */
  with_payment_cart: boolean;
}

const { name, app_name, app_id } = institution;

/** `playstore` is missing here: core/branchConfig.ts adds it, since it depends on the installed application. */
export const BRANCH: Omit<Branch, "playstore"> = {
  name,
  app_name,
  app_id,
  native_app_id: app_id,
  icon: "",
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
