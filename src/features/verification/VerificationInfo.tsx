import { useState } from "react";
import { StatusCard } from "../../components/look/StatusCard";
import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { callCustomerCenter } from "../../core/contact";
import { navigate } from "../../core/navigation";
import { useUser } from "../../core/user";
import { VerifyPhoneModal } from "./VerifyPhoneModal";

interface InfoProps {
  title: string;
  text: string;
  type?: "success" | "warning" | "info" | "danger";
  /** By default a tap opens the verification of the phone number. */
  onPress?: () => void;
}

/** A notice for each step on the way to a verified account. */
export const VERIFICATION_STATUS = {
  phone_verification: {
    type: "warning",
    title: "Verifikasi Nomor HP Anda",
    text: "Dengan melakukan verifikasi nomor HP, akun Anda akan lebih terlindungi. Lakukan verifikasi untuk menjaga keamanan akun Anda.",
  },
  user_kyc: {
    type: "warning",
    title: "Selamat! Verifikasi nomor HP Anda telah berhasil!",
    text: "Satu langkah lagi untuk menjaga keamanan akun Anda. Tahukah Anda pentingnya kami mengenali Anda? Begitu banyak orang asing yang mencoba menggunakan platform ini tanpa hak. Lakukan verifikasi diri untuk membantu kami mengenali Anda. Anda juga dapat menggunakan fitur-fitur di aplikasi ini dengan optimal setelah melakukan verifikasi diri.",
  },
  waiting: {
    type: "info",
    title: "Data Anda sedang dalam proses verifikasi.",
    text: `Untuk mempercepat proses verifikasi, Anda dapat menghubungi admin ${BRANCH_APP_DATA.app_name}.`,
  },
  rejected: {
    type: "danger",
    title: "Verifikasi anda ditolak.",
    text: "Mohon ulangi verifikasi dan lengkapi data anda dengan benar.",
  },
} satisfies Record<string, InfoProps>;

const openForm = () => navigate("kyc");

/** Tells a signed-in user what to verify next, and leads there. */
export function VerificationInfo() {
  const { user, isNotVerified, isWaiting, isNotKYC, isRejected } = useUser();
  const { phone_verification, waiting, user_kyc, rejected } = VERIFICATION_STATUS;
  if (isNotVerified) return <Info {...phone_verification} />;
  if (isWaiting) return <Info {...waiting} onPress={() => callCustomerCenter()} />;
  if (isNotKYC) return <Info {...user_kyc} onPress={openForm} />;
  if (!isRejected) return null;
  const reason = user?.kyc_decision_remarks;
  const text = reason ? `Dengan alasan "${reason}"\n${rejected.text}` : rejected.text;
  return <Info {...rejected} text={text} onPress={openForm} />;
}

export function Info({ title, text, type = "success", onPress }: InfoProps) {
  const [verifying, setVerifying] = useState(false);
  return (
    <>
      <VerifyPhoneModal show={verifying} setShow={setVerifying} />
      <StatusCard
        type={type}
        title={title}
        message={text}
        containerStyle={{ marginHorizontal: "m", marginTop: "m" }}
        onPress={onPress ?? (() => setVerifying(true))}
      />
    </>
  );
}
