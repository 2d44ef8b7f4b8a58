import type { IconName } from "../../../../components/look/Icons";
import { BRANCH_APP_DATA } from "../../../../core/branchConfig";

/**
 * The number of the bank account that the money goes to, and the code that the user writes into the transfer's remark.
 * Without that code the bank doesn't accept the transfer.
 */
export const { xendit_bca: account, xendit_prefix: prefix } = BRANCH_APP_DATA;

const remark = "Pada keterangan transaksi, masukkan kode keterangan (prefix) berikut :";
const report = "Simpan bukti transfer Anda lalu laporkan setoran dengan tombol dibawah";

interface Method {
  title: string;
  icon: IconName<"MaterialCommunityIcons">;
  route: "ATM" | "IBanking" | "MBanking";
  steps: string[];
}

export const methods: Method[] = [
  {
    title: "ATM",
    icon: "bank",
    route: "ATM",
    steps: [
      "Masukkan kartu ATM BCA Anda",
      "Masukkan PIN ATM Anda",
      'Pilih "Transaksi Lainnya"',
      'Pilih "Transfer" ke BCA',
      `Masukkan nomor akun BCA ${account} a/n Orvane Cipta Mandiri`,
      "Masukkan nominal yang ingin Anda kirimkan ditambah biaya pindah bank sebesar Rp 6.500",
      remark,
      report,
    ],
  },
  {
    title: "Internet Banking",
    icon: "laptop",
    route: "IBanking",
    steps: [
      "Login ke akun BCA Anda",
      'Pilih "Transfer Dana" pada main menu',
      'Pilih "Transfer ke BCA" dan isi data yang diperlukan',
      `Masukkan nomor akun BCA ${account} a/n Orvane Cipta Mandiri`,
      "Masukkan nominal transfer Anda ditambah biaya pindah bank sebesar Rp 6.500",
      remark,
      'Plih "Transfer Sekarang" dan "Lanjutkan"',
      "Hidupkan BCAKey (token) Anda dan masukkan PIN. Tekan angka 2, dan masukkan 8 digit yang tertera di Internet Banking",
      "Masukkan respon BCAKey ke Internet Banking",
      report,
    ],
  },
  {
    title: "Mobile Banking",
    icon: "cellphone",
    route: "MBanking",
    steps: [
      "Buka BCA Mobile dan masukkan akses kode Anda",
      "Pilih menu m-transfer",
      "Pilih daftar transkasi antar rekening",
      `Tambahkan rekening dengan no ${account} a/n Orvane Cipta Mandiri`,
      "Pilih transfer antar rekening",
      "Masukkan nominal pengiriman Anda ditambah biaya pindah bank sebesar Rp 6.500",
      `Pilih rekening ${account} sebagai tujuan`,
      remark,
      report,
    ],
  },
];
