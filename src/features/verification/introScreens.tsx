import { Verification } from "../../assets/illustrations/identity";
import { Animation } from "../../components/look/Animation";
import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { goBack } from "../../core/navigation";
import { useAppSelector } from "../../core/store";
import { BRANCH_APP_TYPE, BRANCH_BILLING_NAME_LOWER, BRANCH_STUDENT_TYPE } from "../../settings/app";
import { Intro, type IntroPage, type IntroProps } from "./Intro";

interface Plan extends Pick<IntroProps, "finishLabel" | "instant"> {
  /** Gets the name that the active institution gives the application. */
  pages: (app: string) => IntroPage[];
  /**
   * What the first page's back button does if `onCancel` isn't given. If both are missing, that page has no back
   * button.
   */
  back?: () => void;
}

interface IntroScreenProps extends Pick<IntroProps, "setFinish"> {
  onCancel?: () => void;
}

const intro =
  ({ pages, back, ...look }: Plan) =>
  ({ setFinish, onCancel = back }: IntroScreenProps) => {
    const app = useAppSelector(({ main }) => main.pesantren?.app_name) || BRANCH_APP_DATA.app_name;
    return <Intro {...look} pages={pages(app)} setFinish={setFinish} onBack={onCancel} />;
  };

const full = { width: "100%", height: "100%" } as const;

export const introScreens = {
  IntroPhoneVerif: intro({
    finishLabel: "Verifikasi Sekarang",
    instant: true,
    pages: (app) => [
      {
        picture: <Animation name="intro1" {...full} />,
        title: "Mengapa Harus Verifikasi Nomor HP ?",
        text: `Verifikasi nomor HP berguna untuk validasi diri Anda sebagai pengguna aplikasi ${app}. Nomor HP Anda akan berguna untuk mengamankan akun Anda seperti saat Lupa Password, Lupa PIN, atau saat berkomunikasi dengan Admin ${app} karena hanya Pengguna terdaftar yg akan dilayani oleh Tim Admin.`,
      },
      {
        picture: <Animation name="intro2" {...full} />,
        title: "Keamanan Akun",
        text: "Nomor HP Anda juga berguna untuk keamanan Akun Anda. Selama nomor HP Anda bisa Anda akses baik WA maupun menerima SMS dan Telp, keamanan akun Anda akan sangat terjaga karena kami melakukan verifikasi ulang sebelum membantu pengamanan Akun Anda yg sensitif.",
      },
    ],
  }),
  IntroKYC: intro({
    finishLabel: "Verifikasi Sekarang",
    back: goBack,
    pages: (app) => [
      {
        picture: <Verification {...full} />,
        title: "Mengapa Harus Verifikasi Diri Anda ?",
        text: `Verifikasi Diri Anda atau Know Your Customer (KYC) berguna bagi kami untuk validasi akun Anda agar dapat menggunakan seluruh fitur yang ada pada aplikasi ${app}.`,
      },
      {
        picture: <Animation name="intro4" {...full} />,
        title: "Fitur Lebih Luas",
        text: "Dengan terverifikasinya Diri Anda, Anda dapat menikmati fitur fitur berikut :",
        list: [
          "- Menabung dan Bertransaksi",
          "- Belanja Kebutuhan Harian",
          "- Membayar Tagihan",
          `- Mengatur Keuangan Anak ${BRANCH_STUDENT_TYPE}`,
          "- dan Fitur Tambahan Lainnya",
        ],
      },
    ],
  }),
  IntroPIN: intro({
    finishLabel: "Buat PIN Sekarang",
    back: goBack,
    pages: (app) => [
      {
        picture: <Animation name="intro5" {...full} />,
        title: "Mengapa Harus Ada PIN ?",
        text: `Dengan memiliki PIN, Anda dapat bertransaksi secara Aman pada Aplikasi ${app} ini. Ketika membayar tagihan, membeli pulsa, ataupun berbelanja di marketplace ${app} hingga saat ingin membayarkan ${BRANCH_BILLING_NAME_LOWER} maupun mengirimkan uang bekal Anak Anda terlindungi dengan PIN sebagai pertanda otorisasi pada transaksi.`,
      },
      {
        picture: <Animation name="intro6" {...full} />,
        title: "Keamanan Transaksi",
        text: `Adanya PIN juga membantu Anda dalam mengamankan setiap transaksi pada Aplikasi ${app}. Pastikan hanya Anda yang mengetahui PIN tersebut dan harap mengingat selalu PIN Anda yah !`,
      },
    ],
  }),
  /** Shown before a guardian sets the PIN of a pupil's card. */
  IntroPINSantri: intro({
    finishLabel: "Buat Sekarang",
    pages: () => [
      {
        picture: <Animation name="intro5" {...full} />,
        title: `Kenapa ${BRANCH_STUDENT_TYPE} Harus Punya PIN ?`,
        text: `Adanya PIN ${BRANCH_STUDENT_TYPE} membantu dalam mengamankan setiap transaksi di ${BRANCH_APP_TYPE}. Pastikan hanya Anak ${BRANCH_STUDENT_TYPE} Anda yang mengetahui PIN tersebut dan harap ingatkan selalu yah !`,
      },
    ],
  }),
};
