import { WholeList } from "../../../components/list/WholeList";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { callCustomerCenter } from "../../../core/contact";
import { closeAlert, showAlert } from "../../../core/messages";
import { refresh, useList } from "../../../core/queries";
import { isOne } from "../../../core/roles";
import { inks } from "../../../core/theme";
import type { Duty, PicketSchool } from "../records";
import { picketSchools } from "../requests";

const REFUSAL = "Anda tidak mempunyai akses";

function refuse(duty: Duty, { school_name }: PicketSchool) {
  // The officer may have got the right since the list was read. Then the next tap opens the school.
  refresh(picketSchools().name);
  const kind = duty === "sekolah" ? "Kelas" : "Program";
  showAlert({
    alertType: "warning",
    title: REFUSAL,
    message: "Hubungi admin agar memberikan akses kepada anda",
    leftBtnLabel: "Tutup",
    btnLabel: "Hubungi Admin",
    onPress: () => {
      closeAlert();
      callCustomerCenter(`Saya ingin bertanya tentang akses piket ${kind} di ${school_name}`);
    },
  });
}

/** Where an officer chooses the school to check. What they may check can differ from school to school. */
export default function SelectSchool({ route: { params }, navigation }: ScreenProps<{ type: Duty }>) {
  const { type: duty } = params;
  const read = useList(picketSchools());
  return (
    <Container backgroundColor="background">
      <WholeList
        read={read}
        keyExtractor={({ school_id }) => String(school_id)}
        renderItem={({ item: school }) => {
          const allowed = isOne(school.role?.[duty]);
          return (
            <Row
              title={school.school_name}
              titleVariant="bigbold"
              lines={[allowed ? undefined : REFUSAL]}
              lineColor="danger"
              right={<Icons.Feather name="chevron-right" size={24} color={inks.text} />}
              minHeight={80}
              borderRadius="s"
              onPress={() => {
                if (!allowed) refuse(duty, school);
                else navigation.navigate(duty === "sekolah" ? "class_checking" : "program_checking", { data: school });
              }}
            />
          );
        }}
        emptyMessage="Data tidak ada."
        contentContainerStyle={{ padding: 16 }}
      />
    </Container>
  );
}
