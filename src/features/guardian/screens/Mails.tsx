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
import { useToday } from "../../../core/today";
import { dayOf, formatDate } from "../../../helpers/dates";
import { BRANCH_STUDENT_TYPE } from "../../../settings/app";
import type { StudentLink } from "../../students";
import { sentUntil } from "../letters/records";
import { mailList } from "../requests";

/**
 * The letters that a guardian has written to the school about a pupil. Until the guardian chooses a day, the list
 * shows all letters: one from another time zone may have tomorrow's date.
 */
export default function Mails({ route }: ScreenProps<{ student: StudentLink }>) {
  const { student } = route.params;
  const read = useList({ ...mailList(student.account_student), loginedOnly: true, showError: false });
  const [day, setDay] = useState<string>();
  const today = useToday();
  const choose = (date: Date) => {
    setDay(dayOf(date));
    read.refetch();
  };
  return (
    <Container backgroundColor="background">
      <Box paddingHorizontal="m">
        <DateField label="Pilih Tanggal" value={day ?? today} onPick={choose} />
      </Box>
      <WholeList
        read={{ ...read, data: read.data && day ? sentUntil(read.data, day) : read.data }}
        emptyMessage="Belum ada surat."
        contentContainerStyle={{ padding: 16 }}
        renderItem={({ item }) => (
          <Row
            title={item.regarding}
            titleVariant="bold"
            lines={[
              `Dikirim ke: ${item.recipient_name ?? ""}`,
              `${BRANCH_STUDENT_TYPE}: ${item.extension?.student_name ?? ""}`,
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
