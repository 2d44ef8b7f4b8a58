import { Button } from "../../../components/look/Button";
import { Text } from "../../../core/theme";
import type { StudentRecord } from "../records";

interface PermitStatusProps {
  permit: StudentRecord;
  /** Opens the sheet for the decision. Only security officers have it. */
  onDecide?: () => void;
}

/** Shows whether a permit was approved or rejected, or still waits for a decision. */
export function PermitStatus({ permit: { approval, security_remarks }, onDecide }: PermitStatusProps) {
  if (approval === "pending")
    return onDecide ? (
      <Button label="Tandai Selesai" onPress={onDecide} />
    ) : (
      <Text variant="bold">Menunggu Persetujuan</Text>
    );
  if (approval === "approved")
    return (
      <Text variant="bold" color="success">
        Telah Disetujui
      </Text>
    );
  return (
    <>
      <Text variant="bold" color="danger">
        Izin Ditolak
      </Text>
      {approval === "rejected" && (
        <Text variant="body_2">{`Alasan Penolakan - ${security_remarks || "Tidak Ada Alasan"}`}</Text>
      )}
    </>
  );
}
