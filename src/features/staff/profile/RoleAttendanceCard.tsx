import type { ComponentProps } from "react";
import { Button } from "../../../components/look/Button";
import { ButtonRow } from "../../../components/look/ButtonRow";
import { Card } from "../../../components/look/Card";
import { StatusCard } from "../../../components/look/StatusCard";
import { Failed } from "../../../components/page/Failed";
import { Box, Text } from "../../../core/theme";
import type { CheckinRecord } from "../records";

interface RoleAttendanceCardProps {
  /** The state of today's check-in. Undefined if there is none. */
  status?: CheckinRecord["end_status"];
  /** Says that today's check-in couldn't be read, with a button to try again. */
  failure?: ComponentProps<typeof Failed>;
  onAttendance: () => void;
  onPermit: () => void;
  /** Why the administrators have rejected the check-in. */
  rejectedRemark?: string;
  /** Whether the page that the button opens is waiting for its data. */
  checkingIn?: boolean;
  askingLeave?: boolean;
}

/** Says whether the user has checked in today, with buttons to check in or out and to ask for leave. */
export function RoleAttendanceCard({ status, onAttendance, onPermit, ...props }: RoleAttendanceCardProps) {
  const { rejectedRemark, checkingIn, askingLeave, failure } = props;
  const attendance = { onPress: onAttendance, loading: checkingIn, height: 40 };
  return (
    <Card marginTop="m" marginHorizontal="m" padding="m" gap="m" borderRadius="s">
      {status === "rejected" && (
        <Box gap="s">
          <Text variant="bold" color="danger">
            Checkin Anda Sebelumnya Ditolak !
          </Text>
          <Text variant="caption">Silahkan melakukan Checkout terlebih lalu melakukan Chekin ulang.</Text>
          {!!rejectedRemark && <Text variant="bold">{`Catatan - ${rejectedRemark}`}</Text>}
          <Button label="Checkout" bgColor="danger" {...attendance} />
        </Box>
      )}
      {failure ? <Failed {...failure} /> : <DayStatus status={status} />}
      <ButtonRow gap="m">
        <Button
          label="Izin"
          bgColor="transparent"
          textColor="secondary"
          bordered
          height={40}
          onPress={onPermit}
          loading={askingLeave}
        />
        <Button
          label={status === "starting" ? "Checkout" : "Checkin"}
          bgColor={status === "starting" ? "danger" : undefined}
          {...attendance}
        />
      </ButtonRow>
    </Card>
  );
}

function DayStatus({ status }: Pick<RoleAttendanceCardProps, "status">) {
  if (status === "approved") return <StatusCard type="info" title="Anda sudah melakukan absensi pada hari ini." />;
  const [title, text] =
    status === "starting"
      ? ["Berhasil melakukan checkin", "Terimakasih telah melakukan checkin, silahkan melanjutkan kegiatan Anda."]
      : ["Anda Belum Melakukan Checkin", "Silahkan melakukan Checkin terlebih dahulu untuk melanjutkan kegiatan Anda."];
  return (
    <Box gap="xs">
      <Text variant="bold">{title}</Text>
      <Text variant="caption">{text}</Text>
    </Box>
  );
}
