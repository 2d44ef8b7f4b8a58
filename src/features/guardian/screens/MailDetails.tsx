import type { ReactNode } from "react";
import { Card } from "../../../components/look/Card";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { Text } from "../../../core/theme";
import { formatDate } from "../../../helpers/dates";
import { BRANCH_STUDENT_TYPE } from "../../../settings/app";
import { Links } from "../letters/Links";
import { type MailRecord, permits } from "../letters/records";

const orDash = (text?: string) => text || "-";

/** A letter that a guardian has sent to the school. */
export default function MailDetails({ route }: ScreenProps<{ item: MailRecord }>) {
  const { item } = route.params;
  const permit = permits.find(({ value }) => value === item.extension?.permit_type);
  return (
    <Container backgroundColor="background">
      <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
        <Part>
          <Text variant="body_2">{`Tanggal Dikirim: ${formatDate(item.date, true)}`}</Text>
          <Text variant="body_2">{`Kode Surat: ${item.code ?? ""}`}</Text>
        </Part>
        <Part heading="Tentang Surat">
          <Text variant="bold">{orDash(item.regarding)}</Text>
          <Text variant="body_2">{`Untuk: ${orDash(item.recipient_name)}`}</Text>
          <Text variant="body_2">{`${BRANCH_STUDENT_TYPE}: ${orDash(item.extension?.student_name)}`}</Text>
          <Text variant="body_2">{`Tipe Ijin: ${permit?.name ?? "-"}`}</Text>
        </Part>
        <Part heading="Pengirim">
          <Text variant="bold">{orDash(item.sender_name)}</Text>
          <Text variant="body_2">{orDash(item.sender_organization)}</Text>
        </Part>
        <Part heading="Tautan">
          <Links addresses={item.attachment_file?.attachment_files ?? []} />
        </Part>
      </ScrollView>
    </Container>
  );
}

const Part = ({ heading, children }: { heading?: string; children: ReactNode }) => (
  <Card padding="m" gap="xs" borderRadius="s">
    {heading && <Text variant="bigbold">{heading}</Text>}
    {children}
  </Card>
);
