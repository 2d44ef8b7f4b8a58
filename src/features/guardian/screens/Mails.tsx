import { useState } from "react";
import { DateField } from "../../../components/form/DateField";
import { WholeList } from "../../../components/list/WholeList";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import { FloatingButton } from "../../../components/page/FloatingButton";
import type { ScreenProps } from "../../../components/page/routes";
import { navigate } from "../../../core/navigation";
import { useList } from "../../../core/queries";
import { Box, inks } from "../../../core/theme";
import { formatDate, formatDateTime } from "../../../helpers/dates";
import { decodeEntities } from "../../../helpers/entities";
import { BRANCH_STUDENT_TYPE } from "../../../settings/app";
import type { StudentLink } from "../../students";
import { sentUntil } from "../letters/records";
import { mailList } from "../requests";

/** What a guardian has written to the school about a student, up to a day. */
export default function Mails({ route }: ScreenProps<{ student: StudentLink }>) {
  const { student } = route.params;
  const read = useList({ ...mailList(student.account_student), loginedOnly: true, showError: false });
  const [day, setDay] = useState(() => formatDateTime(new Date(), "YYYY-MM-DD"));
  const choose = (date: Date) => {
    setDay(formatDateTime(date, "YYYY-MM-DD"));
    read.refetch();
  };
  return (
    <Container backgroundColor="background">
      <Box paddingHorizontal="m">
        <DateField label="Pilih Tanggal" value={day} onPick={choose} />
      </Box>
      <WholeList
        read={{ ...read, data: read.data && sentUntil(read.data, day) }}
        emptyMessage="Belum ada surat."
        contentContainerStyle={{ padding: 16 }}
        renderItem={({ item }) => (
          <Row
            title={decodeEntities(item.regarding)}
            titleVariant="bold"
            lines={[
              `Dikirim ke: ${decodeEntities(item.recipient_name)}`,
              `${BRANCH_STUDENT_TYPE}: ${decodeEntities(item.extension?.student_name)}`,
              `Tanggal: ${formatDate(item.date, true)}`,
            ]}
            borderRadius="s"
            right={<Icons.Feather name="chevron-right" size={20} color={inks.text} />}
            onPress={() => navigate("mail_details", { item })}
          />
        )}
      />
      <FloatingButton
        iconName="add"
        accessibilityLabel="Buat Surat"
        onPress={() => navigate("mail_form", { student })}
      />
    </Container>
  );
}
