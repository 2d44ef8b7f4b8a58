import { Button } from "../../../components/look/Button";
import { MainButton } from "../../../components/look/MainButton";
import { StatusCard } from "../../../components/look/StatusCard";
import { askDelete } from "../../../core/askDelete";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { navigate } from "../../../core/navigation";
import { Box, Text } from "../../../core/theme";
import { useClock } from "../../../core/useClock";
import { formatDate, isBetween } from "../../../helpers/dates";
import { BRANCH_STUDENT_TYPE } from "../../../settings/app";
import { Illustration } from "../entry/Greeting";
import type { Registrant } from "../records";
import { nameOf, statusOf } from "../status";
import { ExamList } from "./ExamList";
import { useCancellation } from "./useCancellation";

/** The last step of a registration: its state, and what the family can do now. */
export function RegistrationStatus({ data, isFinished }: { data: Registrant; isFinished: boolean }) {
  const status = statusOf(data);
  const { from, to } = data.period?.her ?? {};
  const canReRegister = useClock(() => isBetween(from, to));
  const [cancel, { isLoading }] = useCancellation(data);
  const ask = () =>
    askDelete({
      title: "Batalkan Pendaftaran",
      message: `Data pendaftaran ${nameOf(data)} akan dihapus dan tidak dapat dipulihkan ?`,
      onYes: () => cancel(),
    });
  const bills = () => navigate("bill_list", { student: data });

  return (
    <Box gap="m">
      <Text variant="title_2" accessibilityRole="header">
        Status Pendaftaran
      </Text>
      <Box width="50%" aspectRatio={1} alignSelf="center">
        <Illustration width="100%" height="100%" />
      </Box>
      {status < 2 && isFinished && (
        <>
          <StatusCard
            type="warning"
            title="Pendaftaran sedang diproses."
            message="Mohon menunggu, panitia sedang meninjau data anda dan mohon mengikuti Tes Seleksi (Jika Ada)."
          />
          <ExamList activeStudent={data} />
        </>
      )}
      {status < 2 && !isFinished && (
        <StatusCard
          type="danger"
          title="Selesaikan pendaftaran."
          message="Lakukan pembayaran & lengkapi data yang diperlukan untuk pendaftaran."
        />
      )}
      {(status < 2 || status === 3) && (
        <Button label="Batalkan Pendaftaran" bgColor="danger" loading={isLoading} onPress={ask} />
      )}
      {status === 2 && canReRegister && (
        <>
          <StatusCard
            title={`Selamat! ${BRANCH_STUDENT_TYPE} berhasil diterima di ${BRANCH_APP_DATA.name}`}
            message={`Tinggal satu langkah lagi untuk menyelesaikan pendaftaran. Silahkan lakukan daftar ulang selama tanggal ${formatDate(from, true)} - ${formatDate(to, true)}.`}
          />
          <MainButton label="Daftar Ulang" onPress={bills} />
        </>
      )}
      {status > 3 && (
        <>
          <StatusCard
            title="Selamat! Pendaftaran telah selesai."
            message={`${canReRegister ? "Anda masih bisa membayarkan komponen lain yang sebelumnya belum terbayar.\n" : ""}Kami tunggu di pondok!.`}
          />
          {canReRegister && <MainButton label="Lunasi Pembayaran" onPress={bills} />}
        </>
      )}
    </Box>
  );
}
