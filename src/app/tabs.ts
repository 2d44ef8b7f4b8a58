import type { ComponentType } from "react";
import { BelanjaIcon, BerandaIcon, IslamiIcon, LoketIcon, ProfilIcon } from "../assets/icons/tabs";
import { BRANCH_APP_DATA, isLeftOut } from "../core/branchConfig";
import type { RouteName } from "../core/navigation";
import { device } from "../device/info";
import { BRANCH_APP_TYPE, BRANCH_BILLING_NAME_LOWER, BRANCH_STUDENT_TYPE } from "../settings/app";
import { Home, Islami, Login, Loket, Marketplace, Profile } from "./stacks";

export interface Tab {
  id: string;
  label: string;
  icon: ComponentType<{ isFocused?: boolean }>;
  component: ComponentType;
  /** Shown by the guided tour. */
  description: string;
}

const allTabs: Tab[] = [
  {
    id: "home",
    label: "Beranda",
    icon: BerandaIcon,
    component: Home,
    description: `Semua layanan terkait ${BRANCH_APP_TYPE} tersedia pada menu BERANDA ini. Kebutuhan terkait ${BRANCH_APP_TYPE} seperti Simpanan Wadi'ah Anda yg kelak Anda gunakan untuk mengirim bekal & ${BRANCH_BILLING_NAME_LOWER} Anak ${BRANCH_STUDENT_TYPE} Anda, melakukan berbagai pembelian & pembayaran, hingga berita & kabar mengenai kegiatan seputar ${BRANCH_APP_TYPE}.`,
  },
  {
    id: "islami",
    label: "Islami",
    icon: IslamiIcon,
    component: Islami,
    description: `Sebagai seorang Muslim, menu ISLAMI ini hadir untuk membantu Anda beribadah dan mengakses pengetahuan & nasihat keislaman terhubung dengan ${BRANCH_APP_TYPE}. Selain itu, pada menu ini Anda dapat bertanya langsung pada Pakar Agama yg ada di ${BRANCH_APP_TYPE}.`,
  },
  {
    id: "loket",
    label: "Loket",
    icon: LoketIcon,
    component: Loket,
    description: `Menu LOKET hadir sebagai pusat layanan Bayar dan Beli seluruh kebutuhan Anda baik terkait ${BRANCH_APP_TYPE} maupun kebutuhan harian. Dari membayarkan ${BRANCH_BILLING_NAME_LOWER}, mengirim uang bekal${device.platform === "ios" ? "" : ", hingga berdonasi & membayar ZISWAF"}, hingga melakukan pembelian Pulsa, Token Listrik hingga tagihan Internet & PDAM dapat Anda penuhi di sini.`,
  },
  {
    id: "market",
    label: "Belanja",
    icon: BelanjaIcon,
    component: Marketplace,
    description: `Menu BELANJA hadir sehingga Anda mudah membeli barang yang Anda ingin, baik untuk diri sendiri maupun untuk anak-anak Anda. Berbelanja di sini berarti Anda telah membantu ekonomi ${BRANCH_APP_TYPE} & UMKM agar lebih sejahtera karena membeli barang.`,
  },
  {
    id: "profile",
    label: "Profil",
    icon: ProfilIcon,
    component: Profile,
    description:
      "Semua pemberitahuan, manajemen keamanan Akun Anda beserta informasi seputar Aplikasi dan versi Aplikasi Anda ada pada menu PROFIL ini.",
  },
];

/** The tabs in this build's tab bar. */
export const shownTabs = allTabs.filter(({ id }) => !isLeftOut(id));

/** The tabs that screens can lead to, also if the bar doesn't show them. Only the shop has to be in the bar. */
export const tabs = allTabs.filter((tab) => tab.id !== "market" || shownTabs.includes(tab));

/** Stands in place of the profile while nobody is signed in. */
export const signInTab: Tab = {
  id: "profile",
  label: "Masuk",
  icon: ProfilIcon,
  component: Login,
  description: `Masuk/Daftar ke aplikasi untuk mengakses semua fitur ${BRANCH_APP_DATA.app_name}.`,
};

/** The first screen of each tab. On any other screen the tab bar is hidden. */
export const tabRoots: string[] = [
  "homepage",
  "islamipage",
  "loketpage",
  "marketpage",
  "profilepage",
  "login",
] satisfies RouteName[];
