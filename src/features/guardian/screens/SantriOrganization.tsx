import { WholeList } from "../../../components/list/WholeList";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { useList } from "../../../core/queries";
import type { StudentLink } from "../../students";
import { organizationList } from "../scores/requests";

/** The organisations that a pupil is a member of. */
export default function SantriOrganization({ route }: ScreenProps<{ data: StudentLink }>) {
  const { account_student, account_school_id } = route.params.data;
  const read = useList({
    ...organizationList(account_student, account_school_id),
    loginedOnly: true,
    showError: false,
  });
  return (
    <Container backgroundColor="background">
      <WholeList
        read={read}
        emptyMessage="Tidak Ada Data"
        contentContainerStyle={{ padding: 16 }}
        renderItem={({ item }) => (
          <Row
            title={item.organization_code}
            titleVariant="bigbold"
            lines={[item.organization_name]}
            lineColor="greyDark"
            borderRadius="s"
          />
        )}
      />
    </Container>
  );
}
