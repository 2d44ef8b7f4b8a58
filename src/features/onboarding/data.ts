import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { colors } from "../../core/theme";
import { BRANCH_STUDENT_TYPE, MAIN_APP_NAME } from "../../settings/app";

export interface Slide {
  title: string;
  description: string;
  /** What `require` gives for a bundled picture. */
  image: number;
  imageScale: number;
}

export const onBoardingImages = {
  lumora: require("./images/lumora.png"),
  bekal: require("./images/bekal.png"),
  pendidikan: require("./images/pendidikan.png"),
  syariah: require("./images/syahriah.png"),
  cassless: require("./images/cassless.png"),
  kerjasama: require("./images/kerjasama.png"),
};

const { app_name, name } = BRANCH_APP_DATA;
const product = MAIN_APP_NAME.toUpperCase();
const brand = app_name.toUpperCase();
/** Whether this is an institution's own application. Its last slide names both the product and the institution. */
const isCobranded = !["LUMORA", "KELVANO"].includes(brand);

const slide = (title: string, image: keyof typeof onBoardingImages, description: string): Slide => ({
  title,
  description,
  image: onBoardingImages[image],
  imageScale: 1,
});

export const OnboardingData: Slide[] = [
  slide(
    app_name,
    "lumora",
    `Aplikasi untuk seluruh pihak (Wali ${BRANCH_STUDENT_TYPE}, Asatidz, Guru, Khadim, hingga Pengurus maupun Pengasuh) di lingkungan ${name}. Anda bisa akses semuanya dimanapun & kapanpun!.`,
  ),
  slide(
    "Uang Bekal",
    "bekal",
    "Mudah mengirimkan uang bekal ke dalam Kartu Dompa karena terhubung dengan 140 lebih Bank dan Fintech di seluruh Indonesia selama 24jam, dan dapat dilakukan di mana saja serta bebas atur limit konsumsi anak Anda.",
  ),
  slide(
    "Akademik",
    "pendidikan",
    `Mudah memantau ${BRANCH_STUDENT_TYPE} dalam hal kehadiran, perkembangan belajar / akademik dan mengaji Al-Quran & Kitab Kuning / target hafalan sehari-hari.`,
  ),
  slide("Syahriyah (SPP) & Daftar Ulang", "syariah", "Mudah melakukan pembayaran Syahriyah (SPP) & Daftar Ulang."),
  slide(
    "Cashless System",
    "cassless",
    `Menerapkan sistem cashless dalam segala transaksi di sekolah oleh ${BRANCH_STUDENT_TYPE}, Wali ${BRANCH_STUDENT_TYPE}, dan Asatidz.`,
  ),
  slide(
    `${product} ${isCobranded ? `& ${brand}` : ""}`,
    "kerjasama",
    `${brand} lahir berkat kolaborasi ${isCobranded ? ` ${name}` : ""} dengan Platform ${product} milik PT Orvane Cipta Mandiri Indonesia (ORVANE).`,
  ),
];

const { success, info, warning, white50 } = colors;

/** The background colour of each slide. */
export const BackGroundColors = [success, info, warning, success, info, warning];
export const ImageContainerBackgroundColors = BackGroundColors.map(() => white50);
