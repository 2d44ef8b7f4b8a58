import { BRANCH_APP_DATA } from "../../../../core/branchConfig";
import { atm } from "./atm";
import { internetBanking } from "./internetBanking";
import { mobileBanking } from "./mobileBanking";
import type { Place, Way } from "./ways";

const counters: Place[] = [
  {
    title: `Kantor Yayasan ${BRANCH_APP_DATA.app_name}`,
    steps: ["Kunjungi kantor {name}.", "Ikuti petunjuk petugas kantor yayasan {name}."],
  },
  {
    title: "Teller Bank",
    steps: [
      "Kunjungi teller terdekat dari bank yang Anda pilih di aplikasi {app}.",
      "Ambil nomor antrean dan tunggu sampai Anda dipanggil.",
      "Sebutkan atau tunjukkan kepada teller nomor Virtual Account dan nominal yang tampil di aplikasi {app}.",
      "Ikuti petunjuk teller sampai transaksi selesai.",
    ],
  },
];

/** Where a deposit can be paid, by the id of the way to pay it. */
export const places: Record<Way["id"], Place[]> = { 1: atm, 2: mobileBanking, 3: internetBanking, 4: counters };

/** The way "QR Scan" has no places, since a QR code can be scanned anywhere. */
export const scanning =
  "Pindai kode QR yang tampil di aplikasi {app} dengan GoPay, ShopeePay, OVO, DANA, LinkAja, atau aplikasi lain yang menerima QRIS. Cara ini berlaku untuk metode setor GoPay, ShopeePay, dan QR Code (QRIS) by GPN.";
