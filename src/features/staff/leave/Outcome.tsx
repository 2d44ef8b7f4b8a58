import { StatusCard } from "../../../components/look/StatusCard";

const again =
  'Tujuan perizinan yang gagal dikirim akan otomatis ter pilih, untuk mengirim ulang silahkan tekan tombol "Simpan".';

/** Says at which places the user's request for leave was sent, and at which it has failed. */
export const Outcome = ({ sent, failed }: { sent: string[]; failed: string[] }) => (
  <>
    {sent.length > 0 && (
      <StatusCard type="success" title="Perizinan Berhasil dikirim" message={`Tujuan: ${sent.join(",")}`} />
    )}
    {failed.length > 0 && (
      <StatusCard type="danger" title="Perizinan gagal dikirim" message={`Tujuan: ${failed.join(",")}\n\n${again}`} />
    )}
  </>
);
